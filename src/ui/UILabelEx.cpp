/*
 * Describes UILabelEx through its parts, which concern localization and a limit area with a
 * default size.
 */
#include "ui/UILabelEx.h"

DESCRIBE(UILabelEx, Label) { PARTS(m_Localized, m_CheckLimitArea, m_LimitArea, m_DefaultSize); }

void UILabelEx::localizationId(const std::string& /*key*/) { NOT_BUILT(); }

void UILabelEx::UpdateLanguage() { NOT_BUILT(); }

// Answers with a bool, whereas UpdateLanguage returns nothing.
bool UILabelEx::Localize() { NOT_BUILT(); }

void UILabelEx::onWake() { NOT_BUILT(); }

void UILabelEx::onEnable() { NOT_BUILT(); }

void UILabelEx::onLateFrame() { NOT_BUILT(); }
