// Screens fit every display: with long names and large numbers in them nothing leaves it, and what
// covers the game can be closed.
#include <regex>

#include "engine/camera/Collider.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Panel.h"
#include "tests/assets/AllTemplates.h"
#include "tests/assets/Findings.h"

namespace fit_test {

// What every display shows, in UI units: 16:9 is a little wider, 3:2 and 4:3 are higher.
constexpr Vec2 display{1110, 640};

bool isWindow(const Node& top) {
  return std::ranges::any_of(top.allBelow<BoxCollider>(true), [](const BoxCollider* box) {
    return box->size.x * box->node().localScale().x >= display.x;
  });
}

// What code will write there, at its longest.
void fillLabels(const Node& top) {
  for (Label* label : top.allBelow<Label>(true)) {
    if (!label->text().empty()) continue;
    const std::string& name = label->node().name;
    const auto says = [&](const char* word) { return name.find(word) != name.npos; };
    if (label->lineWidth > 0) {
      label->text("It takes two lines to tell everything that a player may want to know about it.");
    } else {
      label->text(says("Name") || says("name") ? "Maximus Decimus" : "9999999");
    }
  }
}

bool isShown(const Node& node) { return node.active() && (!node.parent() || isShown(*node.parent())); }

Rect boxOf(const Widget& widget) {
  const std::array<Vec3, 4> corners = widget.corners();
  return Rect{corners[3].x, corners[3].y, corners[1].x - corners[3].x, corners[1].y - corners[3].y};
}

class Fit : public testing::Test {
 protected:
  void eachWindow(const std::function<void(const std::string& place, const Node& top)>& visit) {
    for (const auto& [place, node, isScene] : templates.all()) {
      if (isScene || !isWindow(*node)) continue;
      const std::unique_ptr<Node> copy = Node::createTemplate(*node);
      copy->active(true);
      copy->localPosition({});
      fillLabels(*copy);
      visit(place, *copy);
    }
  }
  AllTemplates templates;
  Findings found;
};

TEST_F(Fit, NothingLeavesTheScreen) {
  eachWindow([&](const std::string& place, const Node& top) {
    const Vec2 half = display / 2;
    for (const Widget* one : top.allBelow<Widget>(true)) {
      const Rect box = boxOf(*one);
      const bool isCover = box.width >= display.x;
      if (isCover || !isShown(one->node()) || one->node().nearestAbove<ClipPanel>()) continue;
      if (box.x < -half.x - 2 || box.right() > half.x + 2 || box.y < -half.y - 2 ||
          box.top() > half.y + 2)
        found.add(place, one->node().path());
    }
  });
  found.expectOnly({{"legacyuis: UIHeroGainView", "rays may shine beyond the edge"}});
}

TEST_F(Fit, EveryWindowCanBeClosed) {
  const std::regex closes(".*(close|return|back|exit|cancel|ok|confirm|done|hide|leave).*");
  eachWindow([&](const std::string& place, const Node& top) {
    const auto buttons = top.allBelow<Button>(true);
    if (std::ranges::none_of(buttons, [&](const Button* one) {
          return std::regex_match(text::lower(one->click.handler), closes);
        }))
      found.add(place, "no button");
  });
  const char* const frame = "a frame for other windows";
  const char* const code = "its buttons get their words and their use from the game";
  found.expectOnly({{"BuyResUpgradeEmpireUI", "both answers close it"},
                    {"Dialogs/QelJoinInviteDialogUI", code},
                    {"EWar/Window", frame},
                    {"NoticePage", "a page of the news"},
                    {"PlayerAvatar/PopTipPanel", "a tap anywhere closes it"},
                    {"Tutorial", "ends by itself"},
                    {"UIItemDialogBox", code},
                    {"atlasuis: UIPetRaidResult", code},
                    {"atlasuis: UIPetResult", code},
                    {"parts/*", frame},
                    {"shop/Wheel", frame}});
}

}  // namespace fit_test
