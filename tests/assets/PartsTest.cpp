// Screens work by parts that templates give them, by buttons that are bound to their handlers, and
// by other components that stand beside them. What is missing is silent until a player gets there.
#include "engine/widgets/Button.h"
#include "tests/assets/AllTemplates.h"
#include "tests/assets/Findings.h"
#include "tests/assets/Sources.h"
#include "tests/assets/Unset.h"

namespace parts_test {

// Keys have the form that collectUnset() is given below: the class that owns the field, a dot, the
// field, and further names for what lies within records. A star takes the rest:
// "HoroscopeItem.BlessMask" allows one field, "EffectManager.*" all of a class. An entry that no
// template needs is printed and does not fail the test.
const Reasons mayBeUnset = {
    // The engine's widgets work without
    {"CheckBox.*", "alone, or without a mark of its own"},
    {"ClipPlayer.clip*", "has one clip, or several that it plays by name"},
    {"DragForwarder.target", "finds the panel around it"},
    {"PopupList.*", "the engine's own look"},
    {"ScrollPanel.contentImage", "measures what it holds"},
    {"Slider.thumb", "bars that only show"},
    {"UICheckboxEx.radioButtonRoot", "alone"},
    {"UICenterGrid.predefinedList", "lays out what is below it"},
    {"UICheckboxEx.goDisplays", "alone, or its screen shows the page"},
    {"UICircleGrid.prefabGo", "cells that stand in the template"},
    {"UIDragPanelColliderContents.panel", "finds the panel around it"},
    // Looks that this game's pictures do not need
    {"BattleChooseUI.*", "backgrounds of an older menu"},
    {"MenuScrollView.MenuBG", "nothing shows it"},
    {"ReplaceShopBackground.*", "corners and strips that a frame can do without"},
    {"ReplaceAttackBackground.*", "frames the map, without corners of its own"},
    {"QELShootEffectBase.*", "shots have their sound by kind, and a flash only where one is drawn"},
    {"ZVTools.DynamicTextureHelper.tgt*", "the ground is one picture"},
    {"ShopItemCard_Building.m_BuildingIconEffects", "the picture of the building greys itself"},
    {"SinglePlayChallengeCard.m_SprId", "the number is a text"},
    {"SkillBall.trail", "a ball of light leaves none"},
    {"EffectManager.*", "nothing shows them"},
    {"HoroscopeItem.BlessMask", "what is on its way is not veiled"},
    {"UIItemRef.*", "icons show what their screen needs"},
    {"UIEnhancement.pfbHammer", "every icon has the hammer of all"},
    {"UIDisabled.m_Target", "buttons that never turn grey"},
    {"UIDisabled2.m_Targets", "greys all that is below it"},
    {"QuvUI.ZVUIControl.*", "shows things or hides them"},
    {"QelPet.UIPetTutControl.shwoUis", "shows things or hides them"},
    {"BaseParticleControl.Animators", "a cloud that only turns"},
    {"MagicFroze.materials", "the ice has one look"},
    {"NovelTreeUI.leaves", "what has nothing below it"},
    {"Prefabs.prefabs", "templates have their names"},
    {"QELCamera.gameCams", "one camera shows all"},
    {"UIRotateObject.target", "is set with the hero that it turns"},
    // Only for some stores and their accounts
    {"BuildUI.share", "sharing needs a store"},
    {"SnsGlobal.*", "logins and payments of stores, and what other scenes set"},
    {"UIUserData.txtInfo", "a new account needs no note"},
    {"VersionCheckEx.serverAgreement", "nothing shows it"},
    // Set by the scene or the screen around it
    {"EmpireWarChoiceCardUI.m_EmpireWarUI", "the scene sets it"},
    {"EmpirePopupUI.m_MessageReceiver", "the page that opens it"},
    {"DailyGiftChooser.dailyGiftRoot", "the shop's place serves"},
    // Cards that stand on several screens show less on some
    {"HeroIcon.btnBag", "leads to the hero's bag on the hero screen only"},
    {"HeroIcon.btnClearFollow", "only where followers are chosen"},
    {"HeroIcon.goFollowInfo", "only where followers are chosen"},
    {"HeroIcon.lblLevelRequire", "only heroes whom the player has can follow"},
    {"HeroIcon.lblName", "the army's summary shows faces"},
    {"HeroIcon.sprFollowIcon", "only where followers are chosen"},
    {"HeroIcon.sprMasterIcon", "only for those who may follow"},
    {"ServerCard.*", "the server played last is a button with its name"},
    {"SoldierCard_Camp.goFollowIcon", "who leads whom is not known of an enemy's heroes"},
    {"SoldierCard_Camp.mBtnDel", "nobody is dismissed in a battle or in its report"},
    {"SoldierCard_Camp.txtCd", "heroes cast spells in battles only"},
    {"SoldierCard_Camp.txtLv", "pets stand on the cards of battles only"},
    {"QelPet.UIPetCard.*", "cards of skills and of stages"},
    {"QelPet.UIPetItemRef.txtDefense", "only where guards are chosen"},
    {"QelPet.UIPetPlayerCard.goSel", "only opponents are chosen"},
    {"QelPet.UIPetPlayerCard.txtScore", "only where points count"},
    {"QuvUI.UIItemDesc.*", "skins have neither classes nor levels"},
    {"PlayerAvatarFrame.*", "titles have no picture"},
    {"QuvUI.BOWallRunes.txtInfo", "nothing writes it"},
    {"QuvUI.UILegionManager.goUI*", "nothing shows them"},
    {"QuvUI.ZVItemView.pageNavigator",
     "what fits on a page, and a bag with buttons for all its tabs"},
    // Screens and kinds of players that have no use for them
    {"AFortune.pfbItemRef", "each kind of prize has its own icon"},
    {"EmpireDetailCardUI.*", "not every row has a banner or a face to show"},
    {"QelPet.PetChampionRankUI.assDesc", "the server sends the descriptions"},
    {"QelPet.UIPetCultivate*", "one page of the window shows the model, its name and its level"},
    {"QelPet.UIPetMap.*", "pages are turned by buttons with their names"},
    {"QelPet.UIPetPickup.txtHint", "only stages ask for a pet, not players"},
    {"QelPet.UIPetRaidCard.sprAlias*", "the names of bosses are words"},
    {"QelTut.QelTutorialSkeletonUI.*", "the list in the window neither slides nor has a hint"},
    {"QuvUI.UISkinSacrificeView.btnDesc", "nothing answers it"},
    {"QuvUI.UISmithView.equipView", "not every view of the smith shows heroes"},
    {"QuvUI.UISmithView.mPageHero", "likewise"},
    // Within records
    {"AchievementCardUI.m_Rewards", "the card has a label for each reward"},
    {"Championship.UIPopupBattleLogView.*", "the rows above show faces and names"},
    {"EWar.EWarBattleMap.preplacedHouses.trans", "a place is enough"},
    {"EmpireAndRankUI.m_TabGroups.m_Tabs.m_FackTab_Back", "the tab's own ground serves"},
    {"EmpireWarUI.m_StatisticsParams.m_MemberCards", "made for the members that there are"},
    {"MimicWar.MimicWarSettingsUI.*", "the screen around it shows both players"},
    {"ObjectUIPoolManager.prefabs", "templates have their names"},
    {"QelPet.UICultivateMoshen.rt*", "a total has no second number"},
    {"QelPet.UICultivatePandora.btnOneHint.goKeyRoot", "would only be hidden"},
    {"QelPet.UIPetDialogBox.*", "the second labels stay empty"},
    {"QuvLua.UIStatusManager.groups.displays", "pages that show nothing of their own"},
    {"QuvSP.JinyaoshiAccountView.loginView.*", "the login needs no code"},
    {"ResultUI.hintRef.txtTitle", "the hint stands below the result's title"},
    {"TextInput.*", "read when they are needed"},
    {"UIHerosAndBags.cellUiGroup.legacySkinUiRoot", "skins are those of the new system"},
};

// Where the class gives itself a part, no template needs to.
class OwnParts {
 public:
  // Reads the sources once for each class: try_emplace tells whether the name is new, and an empty
  // set is kept too, so a class without assignments is not searched again.
  bool contains(const Field& field) {
    const std::string owner(field.owner->shortName());
    auto [known, isNew] = assigned_.try_emplace(owner);
    if (isNew) collect(owner, known->second);
    return known->second.contains(field.name);
  }

 private:
  static void collect(const std::string& owner, std::set<std::string>& names) {
    // A word before a single "=": "trail = x" and "one.trail = x" give "trail", while "trail == x"
    // gives nothing, as the sign after the first "=" must be a different one.
    static const std::regex assignment("(\\w+)\\s*=[^=]");
    // Goes by the text alone: each name assigned anywhere in a .cpp file that writes the class
    // with "::" counts, on whatever object, so namesakes of a field in that file count as well.
    for (const SourceFile& file : Sources::all()) {
      if (!file.path.ends_with(".cpp") || file.text.find(owner + "::") == std::string::npos)
        continue;
      for (std::sregex_iterator at(file.text.begin(), file.text.end(), assignment), end; at != end;
           ++at)
        names.insert((*at)[1]);
    }
  }

  // By the short name of the class, so classes of the same name in different namespaces share one
  // entry.
  std::map<std::string, std::set<std::string>> assigned_;
};

// Walks the components of each template and asks the fields that are marked as parts and not
// assigned by their class. A part that is unset in several templates is one finding with all their
// places.
TEST(Parts, AreAllSet) {
  const AllTemplates templates;
  OwnParts ownParts;
  Findings found;
  for (const auto& [place, top, isScene] : templates.all()) {
    for (Component* one : top->allBelow<Component>(true)) {
      // Panels that stand in a scene get further parts there.
      if (!isScene && &one->node() == top && templates.inScenes().contains(&one->type())) continue;
      for (const Field& field : one->type().fields) {
        if (!field.part || ownParts.contains(field)) continue;
        std::set<std::string> unset;
        // The cast to void* gives the start of the whole object, whichever base the pointer is to;
        // the field is found from there.
        collectUnset(field.owner->name + "." + field.name, *field.type,
                     field.in(dynamic_cast<void*>(one)), unset);
        for (const std::string& part : unset) found.add(part, place);
      }
    }
  }
  found.expectOnly(mayBeUnset);
}

// Written as the class of the component, a dot and the handler, as the test below puts them
// together. A star serves for several handlers of one class.
const Reasons mayBeUnbound = {
    // Other buttons do the same
    {"AgreementManager.OnPrivacyAccept", "told by the scripts' page"},
    {"BOUpgrade.OnUpgrade", "the whole button is pressed"},
    {"BattleChooseUI.OnPvpBattleClick", "challenges of players begin in the ranks"},
    {"BuildUI.OnCustomMapClick", "the button for wars opens the map while there is one"},
    {"BuildingInfoUI.OnCloseClickV2", "one close button for all pages"},
    {"ChangeNamePanel.OnClickOKOld", "an older way to choose a name"},
    {"CommomUI.OnPurchasedClick", "the gems on the home screen open the same page"},
    {"CommomUI.OnUnSelect", "a tap on the ground"},
    {"EmpireChallengeCard.OnNew*", "cards of a table choose it themselves"},
    {"EmpireWarChoiceCardUI.OnResponseNoEmpire", "an answer of the server"},
    {"HeroIcon.OnRecoveryClick", "a tap on the hero"},
    {"HeroUI.*", "a tap on the hero's place, and the close button"},
    {"QelTut.QelTutorialSkeletonUI.OnHideHint", "the hint goes by itself"},
    {"QelTut.QelTutorialUI.*", "the list in the window neither slides nor has a hint"},
    {"NewChatManagerV2.*", "a pop-up asks for the shop; a channel that has no messages"},
    {"QelPet.UIPetChampionPickup.OnBuyChallegeClick", "the confirm button asks"},
    {"QelPet.UIPetPvpPickup.OnBuyChallegeClick", "the confirm button asks"},
    {"QelPet.UIPetCultivateTempleteView.*", "pages of the same window"},
    {"QelPet.UIPetMap.*", "the pets' menu leads there"},
    {"QelPet.UIPetRaidMap.*", "raids have one difficulty"},
    {"QelPet.UIPetSceneCinematics.OnEntranceClick", "scenes end with a tap"},
    {"QuvGameManager.OnClickFeedback", "the options call it"},
    {"QuvUI.UIBuildCard.*", "told by the list of cards"},
    {"QuvUI.UIFollowHeroView.OnCloseAllClick", "the close button"},
    {"ReplayManager.OnClickReplayReturn", "the replay's own panel"},
    {"RecAchPopBubbleUIBounce.OnRecAchClaimed", "told by the card"},
    {"ShopUI.OnFightClick",
     "what is sold there has a use with scripts of the makers, which open it"},
    {"ShopUI.OnWingClick", "the same as the button for skins"},
    {"SubPopupUpwardsUI.*", "pages that follow from the ladder's state"},
    {"UIHerosAndBags.on*", "the tabs of the window"},
    {"UIHerosAndBags.OnPetBag", "told by the tab"},
    {"UIHerosAndBags.OnSoulBag", "told by the tab"},
    // For developers, or for some stores
    {"DebugSoldierMain.OnClickRemove", "for developers"},
    {"LoginModeEx.OnClickAnimTest", "for developers"},
    {"SnsGlobal.On*", "logins of stores"},
    {"QelPet.UIPetEntrance.OnReplayLocalClick", "only developers have the game keep that log"},
    {"VersionCheckEx.OnLoad*", "for developers"},
    {"QuvUI.UIBuildCardManager.OnGetEWarBattleMap",
     "nothing comes of it: nobody awaits its answer"},
    {"QuvUI.UISkinDialogView.OnDiscardClick", "only closes, as the close button does"},
    {"VipPanel.OnClickFreeGet", "does nothing"},
};

// Whether a handler is a wish of the player: others tell of something ("OnDataReceived").
bool isForPlayers(const Function& function) {
  // Only handlers that take nothing or a single Node can pass; a second argument or another type
  // rules them out.
  if (!function.handler || function.arguments.size() > 1) return false;
  if (!function.arguments.empty() && function.arguments[0]->name != typeName<Node>()) return false;
  // All three must match the whole name. "OnClick" itself is in the first group and drops out,
  // while "OnClickBuy" is not and counts.
  static const std::regex own("On(Click|DoubleClick|Drop|Drag)"), click(".*Click.*"),
      news(
          "On.*(Received|Changed|Complete|Finish|End|Loaded|Trigger|Create|Init|Result|Timeout|"
          "Update|Destroy|Start|Over|Enter|Exit).*");
  const std::string& name = function.name;
  if (std::regex_match(name, own)) return false;
  // Click is asked first and outweighs the news: "OnResultClick" counts and "OnResult" does not.
  // "OnPetBag" counts as it has neither. A name without "Click" must begin with "On".
  return std::regex_match(name, click) || (name.starts_with("On") && !std::regex_match(name, news));
}

// Handlers that are called by name: from templates, or by code, which then writes the name.
TEST(Parts, EveryHandlerForPlayersIsBound) {
  const AllTemplates templates;
  // Holds two sorts of names: "ShopUI.OnWingClick" from the links in templates, bound for that
  // class only, and plain "OnWingClick" from code, which counts for every class.
  std::set<std::string> bound;
  // The value comes as a bare pointer, so the name of its type must be checked before the cast.
  // Links without a target bind nothing. The class in the name is that of the target, not of the
  // component that holds the link.
  const auto add = [&](const ValueType& type, const void* value) {
    if (type.name != typeName<HandlerLink>()) return;
    const auto& link = *static_cast<const HandlerLink*>(value);
    if (link.target) bound.insert(link.target->type().name + "." + link.handler);
  };
  // emplace keeps the first place, so a handler is reported once, with one template that has its
  // class.
  std::map<const Type*, std::string> inUse;
  for (const auto& [place, top, isScene] : templates.all()) {
    for (Component* one : top->allBelow<Component>(true)) {
      inUse.emplace(&one->type(), place);
      for (const Field& field : one->type().fields)
        add(*field.type, field.in(dynamic_cast<void*>(one)));
    }
  }
  // Takes names in quotes or behind "&Class::". The lookahead leaves out a name that a HANDLER
  // word follows, as in "&ShopUI::OnWingClick, HANDLER", so such a mention does not count as a
  // use. The \b before it keeps the match from shortening the name until the lookahead holds.
  Sources::each(std::regex("(?:\"|&\\w+::)(On\\w+|\\w+Click\\w*)\\b(?!\\s*,?\\s*\\w*HANDLER)"),
                [&](const SourceFile&, const std::string& name) { bound.insert(name); });
  Findings found;
  // The plain name is asked first, then the one with the class. Only classes that stand in some
  // template are asked at all.
  for (const auto& [type, place] : inUse) {
    for (const Function& function : type->functions) {
      if (!isForPlayers(function) || bound.contains(function.name)) continue;
      const std::string name = type->name + "." + function.name;
      if (!bound.contains(name)) found.add(name, place);
    }
  }
  found.expectOnly(mayBeUnbound);
}

// Full names of classes, as type->name gives them below. An entry serves only while code still
// asks for its class and nothing is seen to make it; after that it is printed as no longer needed.
const Reasons mayBeNowhere = {
    // Services of stores that this build does not bring
    {"MaGameProxy", "of a store"},
    {"OkGameProxy", "of a store"},
    {"TorviProxy", "of a store"},
    {"UCProxy", "of a store"},
    {"VkGameProxy", "of a store"},
    {"UserIDEditor", "for developers"},
    // Looks that drawn figures do not have
    {"AnimationEvents", "of solid models"},
    {"WeaponTrail", "of solid models"},
    {"QelPet.UIQelPet", "made by their row"},
    {"Pvp.ChallengeManager", "makes itself"},
};

// Code that asks for the one object of a class, or for any, needs somebody to make it.
TEST(Parts, WhatCodeLooksForStandsSomewhere) {
  const AllTemplates templates;
  // First what the templates hold, then what code makes; only when both are in can the look-ups
  // below be judged.
  std::set<const Type*> made;
  for (const auto& [place, top, isScene] : templates.all()) {
    for (const Component* one : top->allBelow<Component>(true)) made.insert(&one->type());
  }
  // Sources write "Pvp::ChallengeManager", the types "Pvp.ChallengeManager". Gives null for a name
  // that is no known type.
  const auto typeNamed = [](const std::string& name) {
    return Type::findShort(text::replace(name, "::", "."));
  };
  const auto add = [&](const SourceFile&, const std::string& name) {
    made.insert(typeNamed(name));
  };
  Sources::each(std::regex("(?:[aA]dd|instantiate|Singleton)<([\\w:]+)>"), add);
  // Any quoted word that names a type counts as made, since code can ask for a class by its name;
  // all other quoted words end as null.
  Sources::each(std::regex("\"([\\w.]+)\""), add);
  Sources::each(std::regex("(?:kind<\\w+, |Look = )(\\w+)"), add);  // looks of buildings
  // The predicate below calls is() on the entries, so null must not stay.
  made.erase(nullptr);

  Findings found;
  const auto look = [&](const SourceFile& file, const std::string& name) {
    const Type* const type = typeNamed(name);
    // The patterns below also catch names that are no components; those need nobody to place them.
    if (!type || !type->is(typeOf<Component>())) return;
    // Code in the class's own files does not count as asking. The path need only hold a slash and
    // the short name, so "/ShopUI.cpp" and "/ShopUIPage.h" both pass for ShopUI.
    const bool isOwnFile =
        file.path.find("/" + std::string(type->shortName())) != std::string::npos;
    // A made subclass serves whoever asks for its base.
    const auto isOne = [&](const Type* one) { return one->is(*type); };
    if (!isOwnFile && std::ranges::none_of(made, isOne)) found.add(type->name, file.path);
  };
  // Takes instance(), Instance(), sinstance() and sInstance().
  Sources::each(std::regex("([\\w:]+)::s?[iI]nstance\\(\\)"), look);
  Sources::each(std::regex("(?:first|all|firstBelow|allBelow|nearestAbove|find)<([\\w:]+)>"), look);
  found.expectOnly(mayBeNowhere);
}

// These have no words in their source that nothing makes them, and the patterns below do not see
// how they come about.
const Reasons madeOtherwise = {
    {"AbstractManager", "its kinds are made when they are first asked"},
    {"Pvp.ChallengeManager", "made when it is first asked"},
    {"QelPet.UIPet*", "pets, by the names of their models"},
    {"QuvLua.LuaGiftBuilding", "by scripts"},
};

bool isUnmade(const SourceFile& file) { return file.path.starts_with("src/unmade/"); }

// Who searches the code does not meet such classes: they stand in src/unmade/. Those that living
// code still looks for say in the line above the class, or in the first one of the header, that the
// way ends there. Stores, developers and scripts make what they need.
TEST(Parts, WhatNothingMakesStandsApart) {
  const AllTemplates templates;
  std::set<const Type*> made;
  for (const auto& [place, top, isScene] : templates.all()) {
    for (const Component* one : top->allBelow<Component>(true)) made.insert(&one->type());
  }
  // Wider than the patterns of the test above: "kinds", "OnDemand", "NewUI" and the like count as
  // making too. The first pattern has no closing ">", so it also takes the first of several
  // arguments.
  for (const char* const maker :
       {"(?:[aA]dd|instantiate|Singleton|OnDemand|[oO]pen\\w*|CreateInstance|NewUI|typeOf|kinds?)"
        "<([\\w:]+)",
        "(?:kinds?<[\\w:]+, |Look = )(\\w+)", "\"([\\w.]+)\""}) {
    Sources::each(std::regex(maker), [&](const SourceFile& file, const std::string& name) {
      // What classes in src/unmade/ make does not count; otherwise two of them that make each
      // other would both pass as living.
      if (!isUnmade(file)) made.insert(Type::findShort(text::replace(name, "::", ".")));
    });
  }
  made.erase(nullptr);
  // Used as plain text and inside a pattern, so it may hold no signs that mean something in a
  // regex.
  const std::string words = "// Nothing makes one here";
  Findings unsaid, outdated;
  // A class is judged in the file where its DESCRIBED(name) stands, so the words must be in that
  // file as well.
  Sources::each(std::regex("DESCRIBED\\((\\w+)\\)"), [&](const SourceFile& file,
                                                         const std::string& name) {
    const Type* const type = Type::findShort(name);
    const std::regex elsewhere("src/(channels|devtools|scripting)/.*");
    if (!type || !type->is(typeOf<Component>()) || std::regex_match(file.path, elsewhere)) return;
    // Three ways to say it: the folder, the first words of the file, or the line right above the
    // class. ".*" does not cross a line, so a second comment line in between breaks the match. The
    // \b keeps ShopUI from being taken for ShopUIPage.
    const bool says =
        isUnmade(file) || file.text.starts_with(words) ||
        std::regex_search(file.text, std::regex(words + ".*\n(class|struct) " + name + "\\b"));
    // A class counts as made when one that derives from it is, so bases of living classes need no
    // words.
    const bool isMade = std::ranges::any_of(made, [&](const Type* one) { return one->is(*type); });
    // The two lists work in opposite directions: a class that nothing makes must say so, and once
    // something makes it, the words must go or the file must leave src/unmade/. Only the first
    // list has exceptions.
    if (!isMade && !says) unsaid.add(type->name, file.path);
    if (isMade && says) outdated.add(type->name, file.path);
  });
  unsaid.expectOnly(madeOtherwise);
  outdated.expectOnly({});

  Findings needed;
  // Only files in src/unmade/ may include headers from there, so living code cannot come to depend
  // on them.
  Sources::each(std::regex("#include \"(unmade/.*)\""),
                [&](const SourceFile& file, const std::string& header) {
                  if (!isUnmade(file)) needed.add(header, file.path);
                });
  needed.expectOnly({});
}

}  // namespace parts_test
