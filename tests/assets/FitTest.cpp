// Screens fit every display: with long names and large numbers in them nothing leaves it, and what
// covers the game can be closed.
#include <regex>

#include "engine/camera/Collider.h"
#include "engine/draw/Display.h"
#include "engine/widgets/Anchor.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Panel.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/UiRoot.h"
#include "l10n/LangConf.h"
#include "l10n/LangConfManager.h"
#include "tests/assets/AllTemplates.h"
#include "tests/assets/Findings.h"
#include "tests/assets/Languages.h"

namespace fit_test {

// What every display shows, in UI units: 16:9 is a little wider, 3:2 and 4:3 are higher.
constexpr Vec2 display{1110, 640};

// One collider of the display's width makes a window: 1110 at scale 1, or 555 at scale 2. Only the
// scale of the collider's own node counts, not that of the nodes above it.
bool isWindow(const Node& top) {
  return std::ranges::any_of(top.allBelow<BoxCollider>(true), [](const BoxCollider* box) {
    return box->size.x * box->node().localScale().x >= display.x;
  });
}

// The first word found anywhere in the lower-case name wins, so words must be lower case and
// longer ones must come before those they contain: "lblUseTime" gets "2m 59s" from "usetime",
// while "time" alone would give "23:59:59".
std::string longestFor(const Label& label) {
  static const std::vector<std::pair<const char*, const char*>> texts = {
      {"caption", ""},  // has its words in the template, or none
      {"descname", "Attack speed"},
      {"name", "Maximus Decimus"},
      {"title", "Maximus Decimus"},
      {"level", "99"},
      {"lv", "99"},
      {"job", "Centurion"},
      {"vip", "VIP 11"},
      {"percent", "100%"},
      {"rank", "1000"},
      {"order", "50"},
      {"star", "150"},
      {"duration", "60"},
      {"usetime", "2m 59s"},
      {"time", "23:59:59"},
      {"mult", "x1.5"},
      {"amount", "999"},
      {"atknum", "99"},
      {"categor", "Weapon"},
      {"classes", "All"},
      {"more", "+9999"},
      {"pet", "+999"},
      {"delta", "-99"},
      {"loss", "-99"},
      {"floating", "+99"},
      {"point", "9999"},
      {"price", "999"},
      {"horn", "99"},
      {"built", "Built: 10/10"}};
  const std::string name = text::lower(label.node().name);
  for (const auto& [word, longest] : texts) {
    if (name.find(word) != name.npos) return longest;
  }
  // A label with a line width can break its text, so it gets a sentence; the rest get a number of
  // seven digits.
  return label.lineWidth > 0
             ? "It takes two lines to tell everything that a player may want to know about it."
             : "9999999";
}

// What code will write there, at its longest.
void fillLabels(const Node& top) {
  for (Label* label : top.allBelow<Label>(true)) {
    if (!label->text().empty()) continue;
    label->text(longestFor(*label));
  }
}

// Climbs to the root, since one inactive node hides all below it.
bool isShown(const Node& node) {
  return node.active() && (!node.parent() || isShown(*node.parent()));
}

// Corner 3 serves as the low end in x and y, corner 1 as the high one; the rectangle fits only
// widgets that are not turned.
Rect boxOf(const Widget& widget) {
  const std::array<Vec3, 4> corners = widget.corners();
  return Rect{corners[3].x, corners[3].y, corners[1].x - corners[3].x, corners[1].y - corners[3].y};
}

// The framework builds a new fixture for each test, so each loads the templates again and starts
// with no findings. The filters all end in each(), which hands the same copy of a template to the
// visitor once per language.
class Fit : public testing::Test {
 protected:
  void SetUp() override { Conf::LangConfManager::Instance()->LoadBuiltInAssets(); }

  // In all languages.
  using Visit = std::function<void(const std::string& place, const Node& top)>;
  void eachWindow(const Visit& visit) {
    eachTemplate([&](const std::string& place, const Node& top) {
      if (isWindow(top)) visit(place, top);
    });
  }
  void eachTemplate(const Visit& visit) { each(false, visit); }
  void eachScene(const Visit& visit) { each(true, visit); }
  void each(bool scenes, const Visit& visit) {
    for (const auto& [place, node, isScene] : templates.all()) {
      if (isScene != scenes) continue;
      // A copy is changed, not the shared template. It is made active because isShown() climbs to
      // its root, where an inactive one would hide everything, and moved to the origin because the
      // checks measure from the middle of the screen.
      const std::unique_ptr<Node> copy = Node::createTemplate(*node);
      copy->active(true);
      copy->localPosition({});
      fillLabels(*copy);
      for (const ConfigData_Language language : offeredLanguages()) {
        Conf::LangConfManager::SetLanguage(language, false);
        visit(place, *copy);
      }
    }
    // The language is not part of the fixture and would stay the last one offered for whatever
    // runs next.
    Conf::LangConfManager::SetLanguage(LANGUAGE_ENGLISH, false);
  }
  AllTemplates templates;
  Findings found;
};

TEST_F(Fit, NothingLeavesTheScreen) {
  eachWindow([&](const std::string& place, const Node& top) {
    // The origin is in the middle, so the limits are 555 to each side and 320 up and down; 2 units
    // beyond them are let pass.
    const Vec2 half = display / 2;
    for (const Widget* one : top.allBelow<Widget>(true)) {
      const Rect box = boxOf(*one);
      // What is at least as wide as the display is meant to reach over its edges, and a clip panel
      // cuts what is below it, so neither counts.
      const bool isCover = box.width >= display.x;
      if (isCover || !isShown(one->node()) || one->node().nearestAbove<ClipPanel>()) continue;
      if (box.x < -half.x - 2 || box.right() > half.x + 2 || box.y < -half.y - 2 ||
          box.top() > half.y + 2)
        found.add(place, one->node().path());
    }
  });
  found.expectOnly({{"legacyuis: UIHeroGainView", "rays may shine beyond the edge"}});
}

// Anchors hold texts at the edges of a scene, where a longer word has less room.
TEST_F(Fit, NoTextLeavesAScene) {
  // The size comes first: the anchors take their places for it. No frames run here, so they are
  // moved by hand before the labels are measured.
  Display::resize(1280, 720);
  eachScene([&](const std::string&, const Node& top) {
    for (const UiRoot* root : top.allBelow<UiRoot>()) {
      for (Anchor* anchor : root->node().allBelow<Anchor>()) anchor->onFrame();
      const Vec2 half = root->size() / 2;
      for (const Label* one : root->node().allBelow<Label>()) {
        if (one->node().nearestAbove<ClipPanel>()) continue;
        const std::array<Vec3, 4> corners = one->corners();
        // Corners are brought into the root's own space, where half of root->size() is the edge,
        // whatever scale the root has.
        const Vec3 least = root->node().toLocal(corners[3]),
                   most = root->node().toLocal(corners[1]);
        // No tolerance here. The path is added first and the text second, so a failure tells for
        // one label all the wordings that were too long, in whichever language.
        if (least.x < -half.x || least.y < -half.y || most.x > half.x || most.y > half.y)
          found.add(one->node().path(), one->text());
      }
    }
  });
  found.expectOnly(
      {{"2dtest/UI/myChat/Camera/AnchorLeft/*", "the chat slides in"},
       {"Start/GlobalObject/GlobalMessage/TopLeftCorner/popupAchievement/*", "slides in"}});
}

// Where two ways from the top part: the node above both, and the next one on each way.
struct Fork {
  const Node* above = nullptr;
  std::array<const Node*, 2> next{};
};
// Writes down the way from the first node up to the root, then climbs from the second until it
// meets that way. For A/B/C and A/D, the way leads from A to B and from B to C; the climb goes
// from D to A, so A is above, and B and D are next. Both nodes must belong to one tree, or there
// is no meeting.
Fork forkOf(const Node& one, const Node& other) {
  std::map<const Node*, const Node*> way;  // to the first: each node with the next
  const Node* next = nullptr;
  for (const Node* node = &one; node; next = node, node = node->parent()) way[node] = next;
  next = nullptr;
  const Node* above = &other;
  for (; !way.contains(above); above = above->parent()) next = above;
  return {above, {way[above], next}};
}

// Pages that code shows later are looked at as well; not what is copied to other places, or placed
// by an anchor.
bool standsThere(const Node& above, const Node* node) {
  // The node above is not asked itself, so a page that is inactive as a whole still has its texts
  // compared with each other. An inactive node between it and the text takes the text out.
  for (; node && node != &above; node = node->parent()) {
    if (!node->active() || node->name == "Hidden" || node->get<Anchor>() ||
        node->name.starts_with("pfb") || node->name.ends_with("Prefab"))
      return false;
  }
  return true;
}

// Goes by the name of the class, so grids of other kinds count as well, such as UICenterGrid.
// Where cells stand is settled by the grid, not by the template.
bool isGrid(const Node& node) {
  return std::ranges::any_of(node.components(), [](const Component* one) {
    return one->type().name.find("Grid") != std::string::npos;
  });
}

// For labels that stand apart, wide or high is negative. Tight lines may touch: of labels 20 and
// 30 high, more than 6 units must overlap in height, and more than 4 in width.
bool covers(const Label& one, const Label& other) {
  const Rect a = boxOf(one), b = boxOf(other);
  const float wide = std::min(a.right(), b.right()) - std::max(a.x, b.x);
  const float high = std::min(a.top(), b.top()) - std::max(a.y, b.y);
  return wide > 4 && high > std::min(a.height, b.height) * 0.3f;
}

TEST_F(Fit, NoTextCoversAnother) {
  eachTemplate([&](const std::string&, const Node& top) {
    const std::vector<Label*> labels = top.allBelow<Label>(true);
    for (size_t i = 0; i < labels.size(); ++i) {
      // Starts behind i, so each pair is met once and in one order; the accepted pairs below must
      // name their nodes in this order.
      for (size_t k = i + 1; k < labels.size(); ++k) {
        const Node &one = labels[i]->node(), &other = labels[k]->node();
        if (!covers(*labels[i], *labels[k])) continue;
        const Fork fork = forkOf(one, other);
        if (isGrid(*fork.above) || fork.above->name == "Hidden" ||
            !standsThere(*fork.above, &one) || !standsThere(*fork.above, &other))
          continue;
        // Named by the two branches below the fork, not by the labels, so two groups with ten
        // texts each make one finding and need one reason.
        found.add(fork.next[0]->name + " and " + fork.next[1]->name, fork.above->path());
      }
    }
  });
  Reasons mayBe = {
      {"Promotion and txtNextTime", "a few words"},
      {"btnChangeSpeed and btnSkip", "the speed is a number"},
      {"lblLevel and Remove", "for developers"},
      {"lblNum and lblLevel", "for developers"},
  };
  for (const char* pair : {"Attack and Left",
                           "AvatarArea and ChangeNamePanel",
                           "Btn_Donate and lblThanks",
                           "Change*",
                           "GSendPanelObject and *",
                           "KeyOffers and GemOffers",
                           "Label_*",
                           "Left and Buy",
                           "LeftArrow and RightArrow",
                           "NotWon and *",
                           "Ready and Tired",
                           "SaveObject and SaveServerObject",
                           "W*",
                           "achievLbl and *",
                           "btnDonate and lblThanks",
                           "btnInvitePlayer and btnVisiteEmpire",
                           "btnMap and btnStartBattle",
                           "btnNewMoshen and btnMoshenUpStar",
                           "btnNewPet and btnUpStarPet",
                           "btnOpen and btnHistory",
                           "btnSpeed and btnAgain",
                           "btnViewOppo and btnReturn",
                           "defenceRoot and cancelDefenceRoot",
                           "disableRoot and maxLevelRoot",
                           "enableRoot and *",
                           "group16Root and group32Root",
                           "inputSystem and submittedCode",
                           "lblInfo and *",
                           "lblNext and lblTime",
                           "m_BtnClaimRoot and m_BtnGo",
                           "m_BtnConfirm and m_BtnBuy",
                           "m_EmpireChallengeResultElements and *",
                           "m_EnabledUIRoot and m_DisabledUIRoot",
                           "m_IncomInfo and m_BtnInfo",
                           "m_IncomeResourceCount and m_BuiltCount",
                           "m_ItemName and m_IncomInfo",
                           "m_ProgressRoot and m_BtnClaimRoot",
                           "m_RankRiseLabel and m_RankFallLabel",
                           "m_VillagerDialog and m_WarriorDialog",
                           "rootHasPromotion and rootNoPromotion",
                           "txtNextAccept and txtReceived",
                           "txtWarRecord and OfWar",
                           "txtTips and txtTrainRes"})
    mayBe[pair] = "either the one or the other is shown";
  for (const char* pair : {"Text*", "gift*", "lblJob and lblPlayerTitle", "lblMessage and *",
                           "lblTime and lblMessage", "txtHint and *"})
    mayBe[pair] = "code places them";
  found.expectOnly(mayBe);
}

// A row that breaks no line grows across, all others grow down.
TEST_F(Fit, ListsCanBeScrolledWhereTheyGrow) {
  for (const auto& [place, top, isScene] : templates.all()) {
    if (isScene) continue;
    for (const Grid* grid : top->allBelow<Grid>(true)) {
      const Node* const above = grid->node().parent();
      const auto* const panel = above ? above->get<ScrollPanel>() : nullptr;
      // Horizontal with perLine 0 is one endless row and grows across; with perLine 3 it breaks
      // and grows down. A vertical grid is the reverse: down with 0, across with 3. The panel's
      // factor for that direction must not be 0.
      const bool across = (grid->direction == Grid::Direction::Horizontal) == (grid->perLine == 0);
      if (panel && (across ? panel->factor.x : panel->factor.y) == 0)
        found.add(grid->node().path(), place);
    }
  }
  found.expectOnly({{"ShopUI/*", "the shop arranges it for each page"}});
}

// Or a tap at the edge of a screen that is much wider than high, or higher than wide, reaches what
// lies behind.
TEST_F(Fit, CoversReachTheEdges) {
  // 3200 by 2220: a screen five times as wide as high shows 640 * 5 across, one twice as high as
  // wide shows 1110 * 2 down. One collider must reach both.
  constexpr Vec2 largest{display.y * 5, display.x * 2};
  eachWindow([&](const std::string& place, const Node& top) {
    if (std::ranges::none_of(top.allBelow<BoxCollider>(true), [&](const BoxCollider* box) {
          const Vec3 scale = box->node().localScale();
          return box->size.x * scale.x >= largest.x && box->size.y * scale.y >= largest.y;
        }))
      found.add(place, "no cover");
  });
  found.expectOnly({{"ShopUI", "the game stretches it over the screen"},
                    {"LevelEditor", "a bar above the map"}});
}

TEST_F(Fit, EveryWindowCanBeClosed) {
  // The handler is put in lower case first, so these words must be too. They count anywhere in it:
  // "OnCloseClick" closes, and a button without a handler does not.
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
                    {"atlasuis: Pet_*", "a tap anywhere ends the scene"},
                    {"atlasuis: UIPetRaidResult", code},
                    {"atlasuis: UIPetResult", code},
                    {"parts/*", frame},
                    {"shop/Wheel", frame}});
}

}  // namespace fit_test
