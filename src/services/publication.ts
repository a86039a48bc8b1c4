import type { Code } from '@/base/codes';

/** A row of a creator's lists: an article, a note, a course or a package, with the id and name of its kind. */
export interface PublicationRow {
  informationId?: Code;
  informationName?: string;
  courseId?: Code;
  courseName?: string;
  comboId?: Code;
  comboName?: string;
  describes?: string;
  picUrlList?: string[] | null;
  /** 0 saved, 1 in review, 2 approved, 3 rejected, 4 waiting to be published. */
  auditStatus: Code;
  auditReason?: string | null;
  /** 0 reposted. */
  isOriginal?: Code;
  /** 0 visible to everybody. */
  isHide?: Code;
  /** 0 while an AI rewrite is being written. */
  generateStatus?: Code;
  /** The copy in the official account: 0 none, 1 being sent, 2 sent, 3 failed. */
  wxPublicStatus?: Code;
  /** 1 free. */
  chargeType?: Code;
  comboTemplatePrice?: Code;
  watchCount?: Code;
  createTime?: string;
  createDate?: string;
  shareLink?: string;
}

export interface LabelRecord {
  id: Code;
  labelName: string;
}

/** A course, package or article that a publication recommends. */
export interface RelatedItem {
  id: Code;
  name: string;
}

/** The labels and related items of a publication, as its editor loads them. */
export interface StoredChoices {
  labelList?: LabelRecord[] | null;
  /** 1 when the related items were chosen by hand. */
  templateType?: Code | null;
  courses?: RelatedItem[] | null;
  combos?: RelatedItem[] | null;
  infors?: RelatedItem[] | null;
}

/** The related items of a publication, as they are sent. */
export interface RelatedIds {
  templateType: number;
  relatedCourses: Code[];
  relatedCombo: Code[];
  relatedInfor: Code[];
}
