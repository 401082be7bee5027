// The home scene as it is after the login of a player without a base.
#pragma once

#include <gtest/gtest.h>

#include "base/scene/BuildSceneManager.h"
#include "engine/draw/Display.h"
#include "engine/object/Scene.h"
#include "engine/object/TemplateFile.h"
#include "engine/store/Files.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/Label.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/PopupTips.h"

// The services are made before the scene is loaded, so that what wakes in it finds the player, the
// server time and the tips. home() needs the loaded scene, so it can be called once the
// constructor has run.
struct HomeScene : testing::Test {
  HomeScene() {
    Display::open(1280, 720, false);
    Files::application("assets");
    TemplateFile::offerScenes();
    Node* services = Node::create("Services");
    // Set before Scene::load(), which would otherwise take the services away with the old scene.
    services->survivesScenes = true;
    auto* global = services->add<SnsGlobal>();
    global->enabled(false);  // it would begin with the login
    global->SetServerTime(1'700'000'000);
    services->add<PlayerManager>();
    services->add<QuvMusicManager>();
    auto* tips = Node::create("Tips", services);
    tips->add<Label>();
    global->popupTips = tips->add<PopupTips>();
    Scene::load("2dtest");
    // Tests begin only after two frames of the loaded scene.
    FrameLoop::frame(0.02);
    FrameLoop::frame(0.02);
  }
  BuildSceneManager& home() { return *QELCamera::instance()->buildSceneManager(); }
};
