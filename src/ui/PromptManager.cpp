/*
 * Describes PromptData, a plain record, and PromptManager, the component that takes such records.
 * They are passed as shared pointers, so caller and manager can hold the same one.
 */
#include "ui/PromptManager.h"

namespace QuvUI {

DESCRIBE(PromptData) { FIELDS(type, depth, number); }

void PromptData::Run() { NOT_BUILT(); }

DESCRIBE(PromptManager, Component) {}

PromptManager* PromptManager::Instance() { NOT_BUILT(); }

void PromptManager::RegisterPromptData(const std::shared_ptr<PromptData>& /*tg*/) { NOT_BUILT(); }

void PromptManager::SetNextPromptData(const std::shared_ptr<PromptData>& /*curTg*/) { NOT_BUILT(); }

void PromptManager::onFrame() { NOT_BUILT(); }

}  // namespace QuvUI
