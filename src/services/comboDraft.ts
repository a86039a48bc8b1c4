import type { Code } from '@/base/codes';
import type { Course } from './course';
import type { LabelRecord, RelatedIds, StoredChoices } from './publication';

/** How many courses a package must have. */
export interface CourseLimits {
  /** The exact number of compulsory courses. */
  requiredCount: Code;
  /** The fewest and the most electives. */
  electiveCount: Code;
  optionalElectiveCount: Code;
}

export interface ComboTemplate extends CourseLimits {
  comboTemplateId: Code;
  comboTemplateName: string;
  /** The lowest price that its packages may ask. */
  comboTemplatePrice: Code;
}

/** A package that is being composed on the server. */
export interface ComboDraft extends CourseLimits {
  comboId: Code;
  selectedRequiredCount: Code;
  selectedElectiveCount: Code;
}

export interface ComboEditRecord extends ComboDraft, ComboTemplate, StoredChoices {
  /** The package's own price. */
  originalPrice?: Code | null;
  picUrl?: string | null;
  comboName?: string | null;
  describes?: string | null;
}

export interface ComboCourseChange {
  comboId: Code;
  /** Empty removes every course of the type. */
  courseId: Code;
  /** 1 compulsory, 2 elective. */
  courseType: Code;
  /** 1 adds, 2 removes. */
  operationsType: 1 | 2;
}

export interface ComboPublishRecord extends RelatedIds {
  /** "0" saves a draft, "1" submits for review. */
  auditStatus: string;
  comboId: Code;
  comboName: string;
  comboTemplateId: Code;
  originalPrice: string;
  describes: string;
  picUrl: string;
  labelList: LabelRecord[];
}

export interface MarkedCourse extends Course {
  /** Whether it is compulsory; `courseType` is then 1, else 2. */
  type: boolean;
  courseType: Code;
  isTryAndSee: 0;
}

/** A package with its courses, for the older composition screens. */
export interface WholeCombo extends ComboTemplate {
  comboName?: string | null;
  describes?: string | null;
  picUrlList?: string[] | null;
  courseList: MarkedCourse[];
}

export interface ComboLaunchRecord extends WholeCombo {
  auditStatus: number;
  /** Only in an update. */
  comboId?: Code;
  originalPrice: Code;
  isHandpick: 0;
}
