import type * as phone from './videoPicker';

/** Not the picker of phones, which rejects a file whose type the browser doesn't know, like "IMG_0001.MOV". */
export const pickVideo: typeof phone.pickVideo = () =>
  new Promise((resolve) => {
    const input = Object.assign(document.createElement('input'), {
      type: 'file',
      accept: 'video/*,.mov,.wmv,.flv,.rmvb',
      hidden: true,
      onchange: () => {
        const file = input.files?.[0];
        input.remove();
        resolve(file && { path: URL.createObjectURL(file), name: file.name, size: file.size });
      },
      oncancel: () => {
        input.remove();
        resolve(undefined);
      },
    });
    document.body.append(input);
    input.click();
  });
