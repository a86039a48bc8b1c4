/*
 * Turns the choice and content dialogs into gallery samples that open themselves through opened.
 * Fixed settings such as speed or type go in as props, while the data to display, such as the
 * course or the action list, goes in as arguments to show.
 */
import {
  ActionSheetModal,
  CententModal,
  ChooseModal,
  ContentModal,
  CourseModal,
  DetailModal,
  ReportModal,
} from '@/components';
import { SpeedModal } from '@/components/dialogs/choices/sheets';
import { opened, toastCall } from '../opened';

const onPress = toastCall('onPress');
const modalBtn = toastCall('modalBtn');
const templates = ['家庭安全套餐', '校园安全套餐', '消防安全套餐', '交通安全套餐'];
/**
 * Passed to DetailModal's show, not as a prop, so it is handed over again on every opening.
 */
const course = {
  courseId: 1,
  courseName: '家庭用电安全：从插座到充电器，一次讲清楚',
  picUrlList: ['/media/cover/electricity.jpg'],
  isCollect: 1,
};

/**
 * CourseModal receives objects rather than bare names: the map turns '家庭安全套餐' into {
 * comboTemplateName: '家庭安全套餐' }.
 */
export const choices = {
  ContentModal: opened(ContentModal, { modalBtn }, true),
  ReportModal: opened(ReportModal, { reportModalBtn: toastCall('reportModalBtn') }),
  SpeedModal: opened(SpeedModal, { speed: 1.5, onChoose: toastCall('onChoose') }),
  CententModal: opened(CententModal, { modalBtn }, 2, { isHide: 1 }, 1),
  ActionSheetModal: opened(ActionSheetModal, { seleteBtn: toastCall('seleteBtn') }, [
    { title: '相机' },
    { title: '相册' },
    { title: '取消' },
  ]),
  ChooseModal: opened(ChooseModal, { onPress }),
  DetailModal: opened(DetailModal, { onPress, type: 1 }, course),
  CourseModal: opened(
    CourseModal,
    { chooseBtn: toastCall('chooseBtn'), quiteBtn: toastCall('quiteBtn') },
    templates.map((comboTemplateName) => ({ comboTemplateName })),
  ),
};
