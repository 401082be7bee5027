/*
 * Describes UIRichLabel on top of Label, with no parts or handlers added.
 */
#include "ui/UIRichLabel.h"

DESCRIBE(UIRichLabel, Label) {}

void UIRichLabel::onTextChanged() { NOT_BUILT(); }
