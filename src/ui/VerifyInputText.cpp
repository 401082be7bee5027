/*
 * Describes three input components. VerifyInputText and NameInputText list the same two handlers,
 * which take the text by const reference.
 */
#include "ui/VerifyInputText.h"

DESCRIBE(VerifyInputText, Component) { HANDLERS(OnInputChanged, OnSubmit); }

void VerifyInputText::OnInputChanged(const std::string& /*text*/) { NOT_BUILT(); }

void VerifyInputText::OnSubmit(const std::string& /*text*/) { NOT_BUILT(); }

void VerifyInputText::onStart() { NOT_BUILT(); }

// With no handlers in its description, this one differs from its two neighbours; it has an onFrame
// instead.
DESCRIBE(VerifyInputText2, Component) {}

void VerifyInputText2::onStart() { NOT_BUILT(); }

void VerifyInputText2::onFrame() { NOT_BUILT(); }

DESCRIBE(NameInputText, Component) { HANDLERS(OnInputChanged, OnSubmit); }

void NameInputText::OnInputChanged(const std::string& /*text*/) { NOT_BUILT(); }

void NameInputText::OnSubmit(const std::string& /*text*/) { NOT_BUILT(); }

void NameInputText::onStart() { NOT_BUILT(); }
