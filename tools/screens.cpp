// Draws templates as PNG files, to see what a screen looks like while its template file is written:
//   screens FOLDER NAME...        templates by name, or component classes
// The names of all templates stand for "all". Run it where the assets are.
#include "engine/camera/Camera.h"
#include "engine/draw/Display.h"
#include "engine/object/TemplateFile.h"
#include "engine/store/AssetStore.h"
#include "engine/store/Resources.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/DerivedTemplate.h"
#include "engine/widgets/UiCamera.h"
#include "engine/widgets/UiRoot.h"

namespace {

Node* makeRoot() {
  Node* const root = Node::create("UI");
  root->add<UiRoot>();
  Node* const eye = Node::create("Camera", root);
  eye->localPosition({0, 0, -320});
  eye->add<Camera>()->background = Color::fromHex("7FA463");
  eye->add<UiCamera>();
  return root;
}

std::unique_ptr<Node> derive(const std::string& name) {
  const Type* type = Type::findShort(name);
  if (!type || !type->is(typeOf<Component>()) || !type->canMake()) return nullptr;
  std::unique_ptr<Node> made = Node::createTemplate(name);
  DerivedTemplate::build(*made, *type);
  return made;
}

bool draw(const std::string& name, const std::string& folder, Node& root) {
  const std::unique_ptr<Node> derived = derive(name);
  const Node* original = Resources::load<Node>(name);
  if (!original) original = derived.get();
  if (!original) return false;
  Node* const shown = Node::instantiate(original, &root);
  FrameLoop::run(0.2);
  Display::savePicture(folder + "/" + text::replace(name, "/", "_") + ".png");
  shown->destroy();
  FrameLoop::run(0.1);
  return true;
}

}  // namespace

int main(int argc, char** argv) {
  std::vector<std::string> names(argv + std::min(argc, 2), argv + argc);
  if (names.empty()) return std::fprintf(stderr, "screens FOLDER NAME...\n"), 2;
  if (names[0] == "all") names = TemplateFile::names(Resources::store().files());
  Display::open(1280, 720, false);
  Node* const root = makeRoot();
  int missing = 0;
  for (const std::string& name : names) {
    if (draw(name, argv[1], *root)) continue;
    std::fprintf(stderr, "there is no template or component class %s\n", name.c_str());
    ++missing;
  }
  return missing > 0;
}
