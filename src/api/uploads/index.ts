export { multipleUploadImageToS3 } from './batch';
export { uploadToBucketPath, type UploadFile } from './bucket';
export { upload } from './direct';
export { mediaUploader } from './mediaUploader';
export { PromisePool } from './promisePool';
export { uploadSignedUri } from './signedUri';
