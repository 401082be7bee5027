/*
 * Describes a menu component with a list, a background and one click handler.
 */
#include "ui/MenuScrollView.h"

DESCRIBE(MenuScrollView, Component) {
  PARTS(MenuList, MenuBG, SP_Menu);
  HANDLERS(OnClick);
}

void MenuScrollView::OnClick() { NOT_BUILT(); }

void MenuScrollView::closeMenuList() { NOT_BUILT(); }

void MenuScrollView::onStart() { NOT_BUILT(); }
