// What the blacksmith's tabs have in common.
#pragma once

#include "config/items/BenefitConfig.h"

class ClickListener;
class Label;
class Node;
class UIItemRef;

namespace crafting {

// One line for each property that the item has or gains, with its growth if wanted; labels that are
// left hide.
void showProperties(const std::vector<Ref<Label>>& lines, const std::vector<BenefitConfig>& all,
                    int level, bool growth);
std::vector<Ref<Label>> hiddenLabels(Node& grid);
void enable(const Ref<ClickListener>& button, bool on);  // greys it while it is off
void destroyAll(std::vector<Ref<UIItemRef>>& icons);
void mark(UIItemRef* icon, bool on);  // with the hammer

}  // namespace crafting
