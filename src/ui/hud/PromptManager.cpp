/*
 * Runs the refreshing actions of menu badges by type and depth. Registered entries are kept per
 * type, deepest first, while pressed ones wait in a queue until onFrame, where each runs the
 * entries deeper than itself. A press that finds none stays queued until a deeper one has
 * registered.
 */
#include "ui/hud/PromptManager.h"

#include "engine/object/Node.h"
#include "engine/object/Scene.h"

namespace QuvUI {

DESCRIBE(PromptData) { FIELDS(type, depth, number); }

void PromptData::Run() { evtRun(); }

PromptManager* PromptManager::Instance() {
  if (!*live<PromptManager>) *live<PromptManager> = Scene::first<PromptManager>();
  if (!*live<PromptManager>)
    *live<PromptManager> = Node::create("_PromptManager")->add<PromptManager>();
  return *live<PromptManager>;
}

void PromptManager::RegisterPromptData(const std::shared_ptr<PromptData>& tg) {
  auto& prompts = mPrompts[tg->type];
  for (std::shared_ptr<PromptData>& one : prompts) {
    if (one->depth != tg->depth) continue;
    // The depth is the same, so the order holds without sorting.
    one = tg;
    return;
  }
  prompts.push_back(tg);
  std::sort(prompts.begin(), prompts.end(),
            [](const auto& one, const auto& other) { return one->depth > other->depth; });
}

void PromptManager::SetNextPromptData(const std::shared_ptr<PromptData>& curTg) {
  mProcessQueue.push_back(curTg);
}

void PromptManager::onFrame() {
  const auto queue = std::exchange(mProcessQueue, {});
  std::vector<std::shared_ptr<PromptData>> waiting;  // for badges that are still to come
  for (auto pressed = queue.rbegin(); pressed != queue.rend(); ++pressed) {
    bool found = false;
    auto& registered = mPrompts[(*pressed)->type];
    std::erase_if(registered, [](const auto& one) { return one->evtRun.gone(); });
    const auto prompts = registered;  // one that runs may register another
    for (const auto& one : prompts) {
      // Entries are sorted deepest first, so the first that is not deeper ends the search: with
      // depths 3, 2 and 1, a press at 2 runs only 3.
      if (one->depth <= (*pressed)->depth) break;
      found = true;
      one->Run();
    }
    if (!found) waiting.push_back(*pressed);
  }
  // Collected newest first and turned round here, so older presses stay ahead of those added
  // meanwhile.
  mProcessQueue.insert(mProcessQueue.begin(), waiting.rbegin(), waiting.rend());
}

DESCRIBE(PromptManager, Component) {}

}  // namespace QuvUI
