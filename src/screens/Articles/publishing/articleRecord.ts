import { AuditStatus } from '@/components/publications/audit';
import type { ArticleRecord } from '@/services/articles';

/** What an own, unpublished article sends unless it says otherwise. Optional fields stay out. */
export const articleRecord = (fields: Partial<ArticleRecord>): ArticleRecord => ({
  informationId: '',
  auditStatus: AuditStatus.saved,
  isOriginal: 1,
  weiBoPicUrl: '',
  weiBoChoose: 0,
  relatedCombo: [],
  relatedCourses: [],
  relatedInfor: [],
  wxPublicChoose: 0,
  ...fields,
});
