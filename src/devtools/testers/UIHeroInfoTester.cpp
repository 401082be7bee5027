/*
 * Appends hero values to a debug label. showHeroInfos() looks in the active scene for the
 * centurions of each side and writes the values of one per side through addDebugLog(), which
 * others can reach through Instance().
 */
#include "devtools/testers/UIHeroInfoTester.h"

#include "battle/units/AttackComponent.h"
#include "battle/units/Hero.h"
#include "engine/widgets/Label.h"
#include "game/objects/QELObjectID.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(UIHeroInfoTester, Component) {
  PARTS(txtDebug);
  HANDLERS(showHeroInfos, onClear);
  FUNCTIONS(Instance, addDebugLog);
}

Ref<UIHeroInfoTester> UIHeroInfoTester::Instance() { return *live<UIHeroInfoTester>; }

void UIHeroInfoTester::onWake() { *live<UIHeroInfoTester> = this; }

void UIHeroInfoTester::addDebugLog(const std::string& text) {
  // Keeps the earlier text, so repeated reports pile up until onClear().
  txtDebug->text(txtDebug->text() + text + "\n");
}

void UIHeroInfoTester::showHeroInfos() {
  const auto scene = QELCamera::ActiveScene();
  if (!scene) return;
  // Our side comes first, then the enemy.
  for (const bool friendly : {true, false}) {
    const auto heroes = scene->GetObjectsFromType(HID_Centurion, friendly);
    // Only the first object found counts. An empty list, or a first object that is not a Hero,
    // gives null and the side is left out.
    const auto* const hero = heroes.empty() ? nullptr : dynamic_cast<Hero*>(heroes.front().get());
    if (!hero) continue;
    addDebugLog(friendly ? "Our=>HeroInfo:" : "Enemy=>HeroInfo:");
    addDebugLog(fmt::format("HP=>{}", hero->totalHP()));
    addDebugLog(fmt::format("Attack=>{}", hero->attackComponent()->damage()));
    addDebugLog(fmt::format("Armor=>{}", hero->Armor()));
    addDebugLog("Speed=>" + text::shown(hero->Speed()));
  }
}

void UIHeroInfoTester::onClear() { txtDebug->text(""); }
