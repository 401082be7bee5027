/*
 * Describes a page navigator made of a page text and two buttons.
 */
#include "ui/UIPageNavigator.h"

DESCRIBE(UIPageNavigator, Component) { PARTS(txtPage, btnPre, btnNext); }

void UIPageNavigator::initPage(int /*max*/) { NOT_BUILT(); }

// Here cur comes first: initPage(2, 5) passes 5 as max, just as initPage(5) does.
void UIPageNavigator::initPage(int /*cur*/, int /*max*/) { NOT_BUILT(); }

void UIPageNavigator::refreshUI() { NOT_BUILT(); }

void UIPageNavigator::onStart() { NOT_BUILT(); }

void UIPageNavigator::onDestroy() { NOT_BUILT(); }
