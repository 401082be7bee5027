/*
 * Asks for the UISingletonManager on waking, and loads the ItemFactory scene when the bag button
 * is clicked.
 */
#include "devtools/testers/UIStrengthenViewTest.h"

#include "engine/object/Scene.h"
#include "ui/windows/UISingletonManager.h"

DESCRIBE(UIStrengthenViewTest, Component) { HANDLERS(onEnterBagClick); }

void UIStrengthenViewTest::onWake() { UISingletonManager::Instance(); }

void UIStrengthenViewTest::onEnterBagClick() { Scene::load("ItemFactory"); }
