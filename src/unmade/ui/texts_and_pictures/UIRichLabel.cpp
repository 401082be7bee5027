/*
 * Fits the node's box collider again each time the label is enabled or its text changes.
 */
#include "unmade/ui/texts_and_pictures/UIRichLabel.h"

#include "engine/camera/Collider.h"
#include "engine/object/Node.h"

DESCRIBE(UIRichLabel, Label) { FUNCTIONS(GetUrlAtPosition, GetUrlAtCharacterIndex); }

void UIRichLabel::onEnable() { onTextChanged(); }

void UIRichLabel::onTextChanged() { BoxCollider::fit(node()); }
