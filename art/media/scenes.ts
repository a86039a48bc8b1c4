/** Shapes that several pictures use, each with its origin at its base. "a", "b" and "c" are colour parameters. */
export const shapes: Record<string, { text: string; colours?: Record<string, string> }> = {
  flame: {
    text: `
      area ember M0 0C-44 0-46-38-27-62-22-50-14-47-11-54-15-80 1-98 17-112 14-88 44-70 44-36 44-12 24 0 0 0Z
      area warm M2 0C-27 0-28-26-12-44-8-34-1-34 3-52 24-40 30-26 27-14 24-4 14 0 2 0Z
      area yellow M3 0C-10 0-12-12-3-22 2-16 6-18 8-24 18-16 17 0 3 0Z`,
  },
  cloud: {
    colours: { a: 'white' },
    text: 'area a M-56 0A22 22 0 0 1-50-43 34 34 0 0 1 14-52 26 26 0 0 1 52-36 18 18 0 0 1 54 0Z',
  },
  sun: {
    text: `
      faint .3
      dot 0 0 46 warm
      end
      dot 0 0 29 warm`,
  },
  tree: {
    colours: { a: 'sky' },
    text: `
      box -4 -40 8 40 deep 3
      oval 0 -66 28 38 a
      area shade M0-104A28 38 0 0 1 0-28Z`,
  },
  shield: {
    colours: { a: 'blue' },
    text: `
      area a M0-70 54-50V-8C54 28 28 52 0 66-28 52-54 28-54-8V-50Z
      area shade M0-70 54-50V-8C54 28 28 52 0 66Z`,
  },
  tick: { colours: { a: 'white' }, text: 'line a 11 M-22-2-6 14 24-18' },
  house: {
    colours: { a: 'white', b: 'deep' },
    text: `
      box -46 -62 92 62 a
      area shade M0-62H46V0H0Z
      area b M-60-58 0-106 60-58Z
      area shade M0-106 60-58H0Z
      box -10 -36 20 36 blue 2
      box -36 -46 18 18 sky 2
      box 18 -46 18 18 sky 2`,
  },
  wheel: {
    text: `
      dot 0 0 20 navy
      dot 0 0 10 pale`,
  },
  car: {
    colours: { a: 'blue' },
    text: `
      area a M-88-20Q-90-46-66-48L-44-52Q-30-82-4-82H22Q42-82 56-52L76-46Q92-42 90-20Z
      area pale M-32-52Q-22-72-4-72H4V-52ZM12-52V-72H20Q34-72 43-52Z
      box -90 -24 181 9 shade 4
      box 76 -42 14 9 yellow 4
      wheel -48 -14 .85
      wheel 50 -14 .85`,
  },
  engine: {
    text: `
      line navy 9 M300 178V126M420 178V92
      line white 9 M190 150 486 66M194 172 492 88
      line white 7 M222 142l5 20M266 130l5 20M310 117l5 20M354 105l5 20M398 92l5 20M442 80l5 20
      box 110 178 340 134 ember 14
      area ember M450 312V150Q450 138 464 138H536Q552 138 560 156L586 222V300Q586 312 574 312Z
      area pale M470 158H534L556 220H470Z
      box 110 244 476 15 white
      box 138 198 76 34 cream 5
      box 230 198 76 34 cream 5
      box 322 198 76 34 cream 5
      box 490 118 38 22 sky 9
      box 568 266 18 20 yellow 6
      wheel 204 318 1.7
      wheel 506 318 1.7`,
  },
  skyline: {
    colours: { a: 'light' },
    text: `
      faint .5
      area a M0 330V240H46V200H96V262H132V176H190V250H236V214H280V268H330V236H384V274H430V226H474V186H524V256H560V168H616V236H650V206H690V330Z
      end`,
  },
  rain: {
    colours: { a: 'light' },
    text: `line a 5 M60 40l-9 24M150 90l-9 24M240 30l-9 24M330 100l-9 24M420 40l-9 24M510 96l-9 24M600 34l-9 24M660 120l-9 24M90 170l-9 24M206 190l-9 24M480 186l-9 24M590 206l-9 24`,
  },
  waves: {
    colours: { a: 'sky' },
    text: `area a M-20 0q30-24 60 0t60 0 60 0 60 0 60 0 60 0 60 0 60 0 60 0 60 0 60 0 60 0 60 0 60 0V200H-20Z`,
  },
  // Head and body; a shirt, b hair.
  bust: {
    colours: { a: 'blue', b: 'navy' },
    text: `
      box -7 -130 14 16 cheek
      area a M-27-54V-102Q-27-120-9-120H9Q27-120 27-102V-54Z
      dot 0 -143 20 skin
      dot -7 -143 2 navy
      dot 7 -143 2 navy
      line ember 2 M-4-134Q0-131 4-134
      area b M-21-140Q-26-168 0-168 26-168 21-140 18-154 4-155-14-154-21-140Z`,
  },
  helmet: {
    colours: { a: 'warm' },
    text: `
      area a M-23-150Q-23-176 0-176 23-176 23-150Z
      box -30 -153 60 7 a 3`,
  },
  cap: {
    colours: { a: 'deep' },
    text: `
      area a M-22-152Q-28-176 0-176 28-176 22-152Z
      box -22 -154 44 7 shade 3`,
  },
  glasses: { text: 'line navy 2 M-15-143a7 7 0 1 0 14 0a7 7 0 1 0-14 0M1-143a7 7 0 1 0 14 0a7 7 0 1 0-14 0' },
  longHair: { colours: { a: 'navy' }, text: 'area a M-23-146Q-32-98-16-98H16Q32-98 23-146Z' },
  // a shirt, b trousers, c hair
  person: {
    colours: { a: 'blue', b: 'navy', c: 'navy' },
    text: `
      line b 16 M-11-56-12-8M11-56 12-8
      box -22 -8 20 9 white 4
      box 4 -8 20 9 white 4
      dot -36 -62 7 skin
      dot 36 -62 7 skin
      line a 13 M-20-108Q-38-92-36-68M20-108Q38-92 36-68
      line shade 13 M-20-108Q-38-92-36-68M20-108Q38-92 36-68
      bust 0 0 1 a c`,
  },
  woman: {
    colours: { a: 'warm', b: 'deep', c: 'navy' },
    text: `
      longHair 0 0 1 c
      person 0 0 1 a b c`,
  },
  waving: {
    colours: { a: 'blue', b: 'navy', c: 'navy' },
    text: `
      line b 16 M-11-56-12-8M11-56 12-8
      box -22 -8 20 9 white 4
      box 4 -8 20 9 white 4
      dot -36 -62 7 skin
      line a 13 M-20-108Q-38-92-36-68M20-108 48-120 58-148
      line shade 13 M-20-108Q-38-92-36-68M20-108 48-120 58-148
      dot 60 -155 7 skin
      bust 0 0 1 a c`,
  },
  runner: {
    colours: { a: 'warm', b: 'navy', c: 'navy' },
    text: `
      line b 16 M-8-56-30-34-62-40M8-56 34-40 28-6
      box -76 -50 9 20 white 4
      box 20 -8 22 9 white 4
      line a 13 M-18-106-46-92-54-114
      dot -55 -120 7 skin
      bust 0 0 1 a c
      line a 13 M16-104 42-84 62-100
      dot 67 -104 7 skin`,
  },
  // The background and the ground.
  stage: {
    text: `
      faint .35
      dot 345 190 172 glow
      end
      faint .25
      dot 345 190 230 glow
      end
      area ground M0 322Q170 298 345 314T690 308V388H0Z`,
  },
};

/**
 * The order counts, because users take the pair apart by position. The text holds one drawing
 * command per line, and later lines lie over earlier ones, so backgrounds come first. `at` and
 * `faint` open a block that needs its own `end`. A name from `shapes` works as a command too,
 * followed by x, y, size and then colours for a, b and c in turn: `house 0 0 1 white deep` sets a
 * to white and b to deep. Colours left out fall back to the shape's defaults.
 */
export type Scene = [sky: 'day' | 'deep' | 'warm' | 'night', text: string];

/** Pictures of 690 x 388. */
export const covers: Record<string, Scene> = {
  extinguisher: [
    'warm',
    `stage
    flame 190 334 1.8
    flame 112 336 .9
    cloud 300 272 .6
    cloud 268 306 .5
    at 440 342
      line navy 12 M-10-216Q-66-216-70-150L-108-120
      area navy M-104-140-148-102-116-92Z
      box -48 -182 96 182 blue 26
      area shade M6-182h16a26 26 0 0 1 26 26V-26A26 26 0 0 1 22 0H6Z
      box -20 -212 40 36 navy 8
      line navy 10 M14-210 54-230M14-204H54
      box -32 -128 64 66 white 10
      flame 0 -70 .42
    end`,
  ],
  escape: [
    'day',
    `stage
    box 424 92 132 226 deep 8
    box 436 104 108 214 cream 4
    area #FFF3DC M436 318 290 356H500L544 318Z
    box 446 44 88 34 sky 8
    line white 6 M468 61H510M498 50l12 11-12 11
    line light 8 M60 170H150M40 214H120M74 258H140
    runner 266 332 1.25`,
  ],
  traffic: [
    'day',
    `stage
    skyline
    area #5B7CA6 M0 316H690V388H0Z
    area white M72 324h34l-22 64h-42ZM142 324h34l-22 64h-42ZM212 324h34l-22 64h-42Z
    box 160 180 10 140 navy 4
    box 130 46 70 154 navy 18
    dot 165 74 17 ember
    dot 165 122 17 yellow
    dot 165 170 17 #63CDAE
    car 470 366 1.5 warm`,
  ],
  cycling: [
    'day',
    `stage
    sun 588 84
    cloud 150 96 .9
    tree 84 318 1.1
    tree 632 316 1.4 blue
    dot 268 288 48 navy
    dot 268 288 38 #E6F3FF
    dot 436 288 48 navy
    dot 436 288 38 #E6F3FF
    line blue 9 M268 288 312 210H408L356 288ZM356 288 304 192M408 210 436 288M408 210 400 172H428
    box 282 184 46 11 navy 5
    at 316 300
      line navy 17 M0-108 46-66 40-8
      box 30 -6 26 9 white 4
      area warm M-20-96Q-14-164 24-172L52-156 18-88Z
      line warm 13 M30-152 62-122 92-126
      dot 99 -127 7 skin
      dot 52 -190 21 skin
      area deep M26-192Q26-220 54-220 80-218 78-194Z
      box 22 -196 62 7 deep 3
    end`,
  ],
  school: [
    'day',
    `stage
    sun 96 84
    cloud 590 104 .9
    tree 110 320 1.3
    tree 590 318 1.4 blue
    box 180 190 330 130 white
    box 176 182 338 14 light 4
    box 290 130 110 190 #F3F9FF
    area deep M272 136 345 82 418 136Z
    line navy 5 M345 84V36
    area ember M347 38h42l-11 12 11 12h-42Z
    dot 345 166 20 warm
    line white 4 M345 154V166H354
    box 200 214 32 36 sky 4
    box 244 214 32 36 sky 4
    box 414 214 32 36 sky 4
    box 458 214 32 36 sky 4
    box 200 264 32 36 sky 4
    box 244 264 32 36 sky 4
    box 414 264 32 36 sky 4
    box 458 264 32 36 sky 4
    box 318 236 54 84 blue 4
    line pale 3 M345 238V320
    woman 232 352 .62 warm
    person 458 354 .58 deep navy
    person 494 352 .5 ember`,
  ],
  bus: [
    'warm',
    `stage
    skyline 0 0 1 #FFD59A
    area #7990AD M0 322H690V388H0Z
    line white 7 M30 364H110M200 364H280M370 364H450M540 364H620
    box 150 112 390 214 warm 30
    box 150 240 390 16 ember
    box 180 146 66 66 pale 10
    box 260 146 66 66 pale 10
    box 340 146 66 66 pale 10
    box 424 146 54 170 pale 8
    line warm 6 M451 148V314
    area pale M492 146h24q10 0 12 12l6 52h-42Z
    at 213 270 .62
      bust 0 -2 1 blue
    end
    at 293 270 .62
      bust 0 -2 1 white ember
    end
    at 373 270 .62
      bust 0 -2 1 sky navy
    end
    box 150 214 274 26 warm
    wheel 238 324 1.6
    wheel 484 324 1.6
    box 524 272 16 20 yellow 6`,
  ],
  kitchen: [
    'day',
    `box 0 0 690 300 #E2F1FF
    line #CFE6FD 3 M0 70H690M0 140H690M0 210H690M98 0V300M196 0V300M294 0V300M392 0V300M490 0V300M588 0V300
    area white M262 0H428V36L490 92H200L262 36Z
    area shade M200 84H490V92H200Z
    box 0 290 690 98 deep
    box 0 276 690 18 white
    box 230 260 230 18 navy 6
    flame 290 262 .3
    flame 345 262 .34
    flame 400 262 .3
    box 258 150 174 78 blue 14
    area shade M360 150h58a14 14 0 0 1 14 14v50a14 14 0 0 1-14 14h-58Z
    box 250 138 190 14 navy 7
    box 328 120 34 18 warm 7
    line navy 12 M258 182H230M432 182H460
    line white 7 M306 108q-10-11 0-22M384 108q-10-11 0-22
    box 92 196 44 80 warm 8
    box 102 180 24 20 ember 4
    box 566 218 70 58 white 10
    line sky 9 M582 216V166M602 216V154M622 216V172
    box 60 318 150 50 shade 6
    box 480 318 150 50 shade 6
    dot 345 334 16 warm
    dot 290 334 9 white
    dot 400 334 9 white`,
  ],
  electricity: [
    'deep',
    `stage
    box 130 92 204 204 white 30
    box 148 110 168 168 #E8F4FF 22
    box 190 156 15 46 navy 6
    box 258 156 15 46 navy 6
    dot 232 238 11 navy
    line navy 15 M700 268Q616 270 586 194H540
    area warm M440 138h62a56 56 0 0 1 0 112h-62Z
    area ember M440 194h118a56 56 0 0 1-56 56h-62Z
    line pale 13 M396 168H440M396 220H440
    area yellow M398 22 350 94H380L362 148 424 74H392L412 22Z`,
  ],
  swimming: [
    'day',
    `sun 566 82
    cloud 130 104 1
    cloud 410 70 .6
    waves 0 220 1 sky
    at 345 240 1.15
      line skin 14 M-22-30-64-84M22-30 64-84
      dot -66 -90 8 skin
      dot 66 -90 8 skin
      area warm M-30 10V-32Q-30-52-12-52H12Q30-52 30-32V10Z
      dot 0 -76 23 skin
      area blue M-24-80Q-24-106 0-106T24-80Z
      area white M-110 4A110 40 0 0 0 110 4 110 30 0 0 0 60-22L40-6Q0 6-40-6L-60-22A110 30 0 0 0-110 4Z
      area ember M-98 24Q-76 38-52 40L-40-2-60-20ZM98 24Q76 38 52 40L40-2 60-20Z
    end
    waves -30 276 1 blue
    waves 0 328 1 deep`,
  ],
  earthquake: [
    'warm',
    `stage
    skyline 0 0 1 #FFD08C
    at 190 314 1.5 -9
      house 0 0 1 white deep
    end
    at 500 318 1.6 11
      house 0 0 1 white blue
    end
    area #E9AE62 M0 314 250 304 330 334 290 350 352 388H0Z
    area #E9AE62 M690 306 420 302 372 330 402 348 376 388H690Z
    area #85562A M250 304 330 334 290 350 352 388H376L402 348 372 330 420 302Z
    line ember 7 M300 84 322 112 304 134 332 170M392 74 374 106 396 126 372 164`,
  ],
  worksite: [
    'day',
    `stage
    skyline
    line warm 7 M590 330V36M560 330V36M560 60 590 90 560 120 590 150 560 180 590 210 560 240 590 270 560 300
    line warm 7 M676 56H330L575 26 676 56
    line navy 4 M390 58V112
    box 346 112 88 26 deep 4
    box 380 196 130 130 white
    line blue 8 M380 240H510M380 284H510M424 196V326M466 196V326
    waving 210 342 1.55 blue
    at 210 342 1.55
      helmet 0 0 1 warm
      line yellow 7 M-14-116V-58M14-116V-58M-24-80H24
    end`,
  ],
  cyber: [
    'deep',
    `stage
    box 165 62 360 226 navy 16
    box 180 77 330 196 pale 6
    area white M120 288H570L540 324H150Z
    box 300 288 90 11 light 5
    box 202 102 80 12 light 6
    box 202 126 56 12 light 6
    box 408 222 80 12 light 6
    box 432 198 56 12 light 6
    shield 345 178 1.35 blue
    line white 9 M330 166V152a15 15 0 0 1 30 0V166
    box 318 164 54 44 warm 9
    dot 345 182 6 white
    line white 5 M345 184V194`,
  ],
  fraud: [
    'night',
    `stage
    at 270 194 1 -8
      box -82 -156 164 312 white 26
      box -70 -130 140 250 blue 10
      box -22 -146 44 8 light 4
      dot 0 -40 46 pale
      area navy M-30-14Q-28-34 0-34T30-14Q18 0 0 0T-30-14Z
      dot 0 -54 17 navy
      box -42 26 84 10 light 5
      dot -34 82 21 ember
      dot 34 82 21 #63CDAE
    end
    line light 11 M540 0V158a48 48 0 0 1-96 0V142
    area light M426 158 444 118 462 158Z
    box 480 206 124 74 warm 10
    box 480 222 124 12 ember
    box 494 250 50 12 cream 4`,
  ],
  firstaid: [
    'day',
    `stage
    box 270 84 150 66 navy 24
    box 290 104 110 66 #D9ECFF 10
    box 165 130 360 198 blue 30
    area shade M345 130H495a30 30 0 0 1 30 30V298a30 30 0 0 1-30 30H345Z
    box 165 176 360 10 shade
    dot 345 240 66 white
    area ember M345 284C294 252 300 204 326 204 340 204 345 216 345 220 345 216 350 204 364 204 390 204 396 252 345 284Z
    box 556 236 56 98 white 12
    box 564 216 40 24 warm 6
    box 556 264 56 34 light
    at 96 316 1 -24
      box -56 -18 112 36 cream 18
      box -20 -18 40 36 warm
    end`,
  ],
  food: [
    'warm',
    `stage
    area #FFCB85 M0 296H690V388H0Z
    oval 320 314 210 42 white
    oval 320 304 164 28 pale
    at 270 306 1.15
      area ember M0-104C-20-120-70-112-70-58-70-20-40 2-22 2-10 2-6-2 0-2S10 2 22 2C40 2 70-20 70-58 70-112 20-120 0-104Z
      line navy 7 M0-102Q0-126 12-136
      area sky M8-118Q26-146 52-134 38-108 8-118Z
    end
    at 388 308
      area yellow M-46 0Q-70-64 10-92 2-40 46 0Z
      line ember 4 M-30-10Q-34-44 0-74
    end
    at 488 148
      line navy 22 M48 48 104 104
      dot 0 0 72 navy
      dot 0 0 58 #E8F5FF
      tick 0 4 1.3 blue
    end`,
  ],
  storm: [
    'night',
    `stage
    rain
    cloud 350 176 2.8 #7FB2EC
    cloud 236 168 1.8 #B4D7FA
    area yellow M376 174 312 250H350L326 336 418 224H376L410 158Z
    house 126 330 1.1 pale blue
    tree 566 326 1.3 deep
    tree 630 330 1 blue`,
  ],
  flood: [
    'day',
    `rain
    house 150 300 1.7 white warm
    house 566 296 1.4 white deep
    waves 0 274 1 sky
    at 356 306 1.1
      at -30 14 .8
        waving 0 0 1 blue
        helmet
      end
      woman 40 14 .7 cream
      area ember M-110-22H110Q98 30 56 30H-56Q-98 30-110-22Z
      area warm M-110-22H110L106-4H-106Z
    end
    waves -30 322 1 blue
    waves 0 352 1 deep`,
  ],
  outdoors: [
    'day',
    `sun 526 84
    cloud 92 92 .8
    area light M0 322 210 88 330 250 420 140 600 322Z
    area white M210 88 264 160 232 150 210 174 186 148 152 152ZM420 140 466 188 430 184 412 196 384 184Z
    area shade M210 88 330 250 290 322H210Z
    area ground M0 322Q170 298 345 314T690 308V388H0Z
    tree 64 330 1.3
    tree 640 326 1.6 blue
    tree 588 334 1
    area warm M226 346 340 208 454 346Z
    area ember M340 208 454 346H372Z
    area navy M340 250 378 346H302Z
    line navy 9 M490 356 540 342M490 342 540 356
    flame 515 348 .62`,
  ],
  lift: [
    'day',
    `box 0 0 690 326 #E2F1FF
    box 0 322 690 66 light
    box 186 46 318 280 deep 10
    box 206 66 278 260 white
    box 206 66 72 260 light
    box 412 66 72 260 light
    line blue 4 M278 66V326M412 66V326
    box 296 14 98 26 navy 8
    area yellow M336 33 345 20 354 33Z
    woman 345 326 1.25 warm
    box 544 150 46 96 white 12
    dot 567 178 11 warm
    dot 567 216 11 light
    tree 96 336 1.4 blue
    box 68 296 56 44 white 8`,
  ],
  laboratory: [
    'day',
    `stage
    box 0 310 690 78 light
    box 0 300 690 14 white
    area white M312 92H388V172L472 284Q480 302 462 302H238Q220 302 228 284L312 172Z
    area sky M278 218H422L472 284Q480 302 462 302H238Q220 302 228 284Z
    box 300 80 100 16 deep 8
    dot 318 262 12 pale
    dot 366 244 8 pale
    dot 396 276 14 pale
    dot 352 50 13 white
    dot 382 24 8 white
    box 520 164 24 122 white 12
    box 556 164 24 122 white 12
    box 592 164 24 122 white 12
    box 520 222 24 64 warm 12
    box 556 196 24 90 blue 12
    box 592 238 24 48 ember 12
    box 504 200 128 13 deep 4
    box 504 286 128 16 deep 4
    at 126 264 1.1
      line navy 8 M-72-14Q-88-36-72-46M72-14Q88-36 72-46
      box -74 -34 148 66 warm 30
      area #EAF6FF M-58-20H-10V0Q-10 18-32 18T-58-4ZM10-20H58V-4Q54 18 32 18T10 0Z
    end`,
  ],
  factory: [
    'day',
    `stage
    cloud 496 76 .9
    cloud 560 50 .6
    box 440 106 42 214 blue
    box 440 106 42 18 warm
    box 506 136 38 184 deep
    box 506 136 38 16 warm
    area white M110 322V196L206 144V196L302 144V196L398 144V322Z
    area light M110 196 206 144V196ZM206 196 302 144V196ZM302 196 398 144V196Z
    box 398 226 190 96 #E9F4FF
    box 134 220 48 36 sky 4
    box 206 220 48 36 sky 4
    box 278 220 48 36 sky 4
    box 440 256 106 66 navy 4
    line deep 4 M440 274H546M440 292H546
    at 300 304 1.1
      line warm 26 M0-52V52M-52 0H52M-37-37 37 37M-37 37 37-37
      dot 0 0 44 warm
      dot 0 0 20 white
    end`,
  ],
  home: [
    'warm',
    `stage
    cloud 130 96 .9
    tree 96 330 1.3
    tree 620 326 1.5 blue
    house 345 332 2.2 white blue
    shield 494 262 1.2 warm
    tick 494 260 1.2
    person 166 356 .95 deep
    woman 220 356 .88 ember
    person 264 358 .56 sky`,
  ],
  health: [
    'day',
    `stage
    at 345 192 1.7
      area ember M0 82C-96 26-92-62-40-62-14-62 0-40 0-34 0-40 14-62 40-62 92-62 96 26 0 82Z
      area #E0641C M0 82V-34C0-40 14-62 40-62 92-62 96 26 0 82Z
    end
    line white 12 M190 200H262L290 142 334 256 370 172 392 200H500
    waving 110 344 1.2 white deep
    at 582 344 -1x1
      waving 0 0 1.15 blue
    end`,
  ],
  fireengine: [
    'deep',
    `stage
    skyline 0 0 1 navy
    area #22498A M0 326H690V388H0Z
    line light 6 M60 362H140M230 362H310M400 362H480M570 362H650
    engine`,
  ],
};

/** Pictures of 160 x 160: a background and a person. */
export const avatars: Scene[] = [
  ['warm', 'longHair\n bust 0 0 1 blue'],
  ['day', 'bust 0 0 1 navy\n cap 0 0 1 deep'],
  ['deep', 'longHair 0 0 1 #7A4A2B\n bust 0 0 1 white #7A4A2B'],
  ['warm', 'bust 0 0 1 ember\n line white 4 M-18-116-12-60M18-116 12-60'],
  ['day', 'bust 0 0 1 warm\n helmet 0 0 1 ember'],
  ['deep', 'bust 0 0 1 cream #E8EEF5\n glasses'],
  ['warm', 'dot 0 -172 10 navy\n bust 0 0 1 sky\n glasses'],
  ['warm', 'longHair 0 0 1 #E8EEF5\n bust 0 0 1 deep #E8EEF5\n glasses'],
  ['night', 'bust 0 0 1 yellow\n helmet 0 0 1 white'],
  ['day', 'dot -24 -156 9 #7A4A2B\n dot 24 -156 9 #7A4A2B\n bust 0 0 1 ember #7A4A2B'],
  [
    'deep',
    'bust 0 0 1 navy #10284A\n area white M-8-120 0-102 8-120Z\n area ember M-3-112H3L4-84 0-78-4-84Z',
  ],
  ['warm', 'longHair\n bust 0 0 1 white\n cap 0 0 1 white'],
];

/** The launch advert, 375 x 812. */
export const launch: Scene = [
  'deep',
  `faint .25
    dot 187 310 150 glow
    end
    faint .2
    dot 187 310 215 glow
    end
    faint .15
    dot 187 310 285 glow
    end
    cloud 62 170 .8
    cloud 322 236 .7
    cloud 300 96 .5
    skyline -80 330 .78 navy
    shield 187 310 2.15 white
    shield 187 310 1.9 blue
    flame 187 380 1.15
    area ground M0 590Q120 560 200 572T375 566V812H0Z
    engine 14 420 .53
    area #86C6FF M0 668Q150 630 375 664V812H0Z
    woman 74 770 1.05 cream deep
    person 306 770 1.1 blue deep
    person 250 776 .72 ember sky
    at 172 780 1.6
      waving 0 0 1 warm navy
      helmet 0 0 1 ember
      line yellow 6 M-26-84H26M-26-68H26
    end`,
];
