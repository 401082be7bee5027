/*
 * Destroys the active top nodes, except those that have a camera, and then loads the Start scene.
 */
#include "unmade/game/effects_and_sound/DestroyObjectsInScene.h"

#include "engine/camera/Camera.h"
#include "engine/object/Scene.h"

DESCRIBE(DestroyObjectsInScene, Component) {}

void DestroyObjectsInScene::onStart() {
  for (Node* top : Scene::tops()) {
    if (top->activeInScene() && !top->get<Camera>()) top->destroy();
  }
  Scene::load("Start");
}
