import type { Scene } from './scenes';

/** Covers of single courses, 690 x 388, so that no two courses of a package look alike. */
export const courseCovers: Record<string, Scene> = {
  gas: [
    'deep',
    `stage
    line yellow 14 M250 100H350Q380 100 380 130V230Q380 260 410 260H700
    line ember 12 M470 260V222M446 220H494
    box 452 246 36 28 navy 6
    box 216 92 48 50 navy 8
    box 200 78 80 18 ember 8
    box 186 312 108 32 navy 8
    box 160 130 160 196 white 56
    area shade M240 130h24a56 56 0 0 1 56 56V270a56 56 0 0 1-56 56H240Z
    flame 238 276 .85
    dot 540 116 50 white
    dot 540 116 34 pale
    dot 540 116 12 ember
    line white 7 M610 86q16 30 0 60M470 86q-16 30 0 60`,
  ],
  handrail: [
    'warm',
    `stage
    box 96 60 150 130 white 10
    box 108 72 58 106 light 4
    box 176 72 58 106 light 4
    line deep 8 M430 232V262M600 232V262
    line blue 16 M404 232H630
    line navy 4 M520 0V70
    area blue M474 116Q478 66 520 66T566 116Z
    area yellow M500 116a20 20 0 0 0 40 0Z
    tree 130 336 1 blue
    box 106 304 48 40 white 8
    line navy 8 M266 346V262q0-20 20-16
    person 340 346 1.5 deep navy #DDE5EF
    glasses 340 346 1.5`,
  ],
  toddler: [
    'day',
    `stage
    line white 12 M90 190V316M140 190V316M190 190V316M240 190V316
    line light 14 M70 186H260
    box 424 270 70 70 warm 10
    box 502 270 70 70 deep 10
    box 462 194 70 70 white 10
    area ember M456 188 497 132 538 188Z
    dot 459 305 16 white
    dot 497 229 16 sky
    box 522 290 30 30 white 4
    dot 196 326 28 ember
    line white 6 M172 320q24 16 48 0
    waving 330 350 1.2 yellow blue #7A4A2B
    shield 590 100 .7 blue
    tick 590 98 .7`,
  ],
  emergencybag: [
    'day',
    `stage
    line navy 14 M304 96Q304 56 345 56T386 96
    box 222 206 40 104 #E0641C 16
    box 428 206 40 104 #E0641C 16
    box 246 90 198 250 ember 50
    area warm M246 170V140a50 50 0 0 1 50-50h98a50 50 0 0 1 50 50v30q0 24-24 24H270q-24 0-24-24Z
    box 282 226 126 90 white 16
    line blue 16 M345 248V294M322 271H368
    line navy 10 M300 178V204M390 178V204
    box 122 204 62 134 sky 18
    box 139 180 28 26 deep 5
    box 122 250 62 42 white
    at 540 290 1 24
      area #FFF3C9 M-26-62-60-170H60L26-62Z
      box -16 -40 32 90 navy 8
      area deep M-30-66H30L16-34H-16Z
    end`,
  ],
  stairs: [
    'warm',
    `stage
    area white M110 388V340H220V290H330V240H440V190H550V140H690V388Z
    line blue 10 M110 340H216M220 290H326M330 240H436M440 190H546M550 140H690
    area pale M330 388 690 224V388Z
    person 166 336 .85 deep
    woman 384 236 .85 ember
    person 604 136 .72 sky
    box 110 56 110 76 blue 14
    line white 9 M140 108 188 80M168 76l22 3-8 21`,
  ],
  friends: [
    'day',
    `stage
    tree 84 322 1.3
    tree 612 318 1.4 blue
    person 256 348 1.25 blue
    woman 345 348 1.25 warm
    person 434 348 1.25 ember navy #7A4A2B
    at 345 74 .5
      area ember M0 82C-96 26-92-62-40-62-14-62 0-40 0-34 0-40 14-62 40-62 92-62 96 26 0 82Z
    end
    cloud 160 100 .8
    cloud 540 110 .7`,
  ],
  talk: [
    'deep',
    `stage
    woman 200 352 1.5 warm navy
    waving 470 352 1.05 white navy
    box 270 52 170 84 white 26
    area white M296 130 280 166 332 130Z
    line light 10 M300 82H410M300 108H370
    box 306 188 104 60 yellow 22
    area yellow M376 244 414 266 400 238Z
    dot 334 218 7 ember
    dot 358 218 7 ember
    dot 382 218 7 ember`,
  ],
  dormitory: [
    'warm',
    `stage
    box 130 148 290 24 white 8
    box 130 276 290 24 white 8
    box 142 124 64 26 light 12
    box 142 252 64 26 light 12
    box 220 126 200 46 blue 14
    box 220 254 200 46 sky 14
    line deep 14 M124 84V340M426 84V340M124 178H426M124 306H426
    line navy 7 M320 178V306M368 178V306M320 220H368M320 262H368
    flame 550 312 1.1
    box 480 308 140 34 white 10
    line navy 5 M508 319v12M520 319v12M580 319v12M592 319v12M620 326Q660 330 690 300`,
  ],
  truck: [
    'day',
    `stage
    skyline
    area #5B7CA6 M0 316H690V388H0Z
    faint .45
    area warm M440 170 660 250V362H450Z
    end
    box 70 104 270 176 white 10
    box 70 214 270 22 blue
    area deep M348 300V150Q348 134 364 134H424L464 210V300Z
    area pale M368 154H414L442 208H368Z
    box 70 280 394 24 navy 6
    wheel 132 314 1.6
    wheel 204 314 1.6
    wheel 404 314 1.6
    person 572 352 .9 ember`,
  ],
  wetroad: [
    'deep',
    `stage
    skyline 0 0 1 navy
    rain 0 0 1 white
    cloud 190 100 1.3 pale
    cloud 500 90 1.1 light
    area #22498A M0 316H690V388H0Z
    faint .5
    area yellow M474 276 690 220V340Z
    end
    oval 310 346 200 10 blue
    car 310 332 1.9 warm`,
  ],
  switchboard: [
    'day',
    `stage
    box 300 62 250 268 deep 14
    box 316 78 218 236 white 8
    dot 366 126 28 pale
    dot 484 126 28 pale
    line navy 5 M366 126l14-14M484 126l-14-14
    area yellow M425 170 476 256H374Z
    area navy M430 196 410 228H424L419 250 440 220H427Z
    dot 385 286 11 ember
    dot 425 286 11 yellow
    dot 465 286 11 #63CDAE
    waving 180 346 1.45 blue
    helmet 180 346 1.45 yellow`,
  ],
  manhole: [
    'warm',
    `stage
    skyline 0 0 1 #FFD08C
    oval 400 334 104 28 white
    oval 400 334 84 19 navy
    line deep 12 M276 340 400 70 524 340
    line navy 4 M400 80V330
    dot 400 78 20 blue
    dot 400 78 8 white
    area ember M596 250H612L638 340H570Z
    area white M587 282H621L628 306H580Z
    box 560 336 88 10 ember 4
    person 160 348 1.35 blue
    helmet 160 348 1.35 ember`,
  ],
  helmet: [
    'deep',
    `stage
    skyline 0 0 1 navy
    area warm M180 280Q180 110 330 110T480 280Z
    area shade M330 110Q480 110 480 280H330Z
    box 302 92 56 130 yellow 22
    box 146 270 368 40 yellow 20
    shield 520 256 1.05 white
    tick 520 254 1.05 blue`,
  ],
  forklift: [
    'day',
    `stage
    line deep 10 M470 70V320M650 70V320M470 160H650M470 250H650
    box 490 100 66 55 cream 4
    box 566 116 64 39 white 4
    box 530 186 90 59 sky 4
    line navy 10 M170 240V130H262L300 240M322 110V304H424
    bust 220 326 1 blue
    helmet 220 326 1 white
    box 104 236 204 76 warm 20
    box 104 236 56 76 ember 18
    box 336 214 88 82 white 6
    box 370 214 20 30 light
    wheel 160 318 1.4
    wheel 272 318 1.4`,
  ],
  briefing: [
    'warm',
    `stage
    line navy 8 M300 230 276 330M420 230 444 330
    box 246 66 228 170 deep 12
    box 256 76 208 150 white 6
    tick 292 116 .5 blue
    tick 292 154 .5 blue
    tick 292 192 .5 ember
    line light 10 M324 114H432M324 152H410M324 190H424
    waving 150 348 1.4 deep
    helmet 150 348 1.4 white
    person 526 352 1.15 blue
    helmet 526 352 1.15 ember
    woman 614 352 1.1 sky
    helmet 614 352 1.1 ember`,
  ],
  chemicals: [
    'warm',
    `stage
    box 130 186 116 150 sky 12
    line deep 8 M130 226H246M130 296H246
    box 446 186 116 150 white 12
    line light 8 M446 226H562M446 296H562
    box 290 96 34 20 navy 5
    box 256 110 180 232 deep 16
    line navy 9 M256 150H436M256 304H436
    area ember M346 160 412 226 346 292 280 226Z
    area white M346 174 398 226 346 278 294 226Z
    flame 345 252 .5`,
  ],
  choking: [
    'day',
    `stage
    person 296 350 1.6 deep
    woman 366 352 1.4 warm
    line deep 18 M300 214Q320 262 366 248
    dot 374 246 12 skin
    line ember 10 M470 270Q500 230 484 180M466 198l16-22 22 16
    dot 440 140 10 ember
    line white 6 M400 152l18-4M400 166l20 2
    shield 130 130 .8 blue
    line white 12 M130 104V150M107 127H153`,
  ],
  bandage: [
    'warm',
    `stage
    at 300 196 1 -35
      box -170 -48 340 96 white 48
    end
    at 300 196 1 35
      box -170 -48 340 96 blue 48
      box -54 -36 108 72 pale 12
      dot -112 -14 6 pale
      dot -112 14 6 pale
      dot -86 0 6 pale
      dot 112 -14 6 pale
      dot 112 14 6 pale
      dot 86 0 6 pale
      line ember 14 M0-18V18M-18 0H18
    end
    box 540 316 120 22 white 6
    dot 540 284 54 white
    dot 540 284 32 pale
    dot 540 284 14 light`,
  ],
  heat: [
    'deep',
    `stage
    dot 170 140 52 yellow
    line yellow 10 M170 60V42M170 220v18M90 140H72M250 140h18M113 83l-12-12M227 83l12-12M113 197l-12 12M227 197l12 12
    box 311 46 68 240 white 34
    dot 345 288 58 white
    box 331 120 28 160 ember 14
    dot 345 288 40 ember
    line light 6 M362 84h10M362 104h10
    at 520 190
      line white 10 M0-72V72M-62-36 62 36M-62 36 62-36M-16-62 0-46 16-62M-16 62 0 46 16 62
    end`,
  ],
  grandparents: [
    'warm',
    `stage
    woman 150 350 1.35 ember deep #DDE5EF
    person 256 350 1.45 deep navy #DDE5EF
    glasses 256 350 1.45
    at 480 196 1 8
      box -74 -136 148 272 navy 24
      box -64 -114 128 222 white 10
      shield 0 -36 .8 blue
      tick 0 -38 .8
      dot 0 66 26 ember
      line white 8 M-13 70Q0 58 13 70
    end`,
  ],
};
