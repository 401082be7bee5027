// Draws templates as PNG files, to see what a screen looks like while its template file is written:
//   screens FOLDER NAME...
// "all" stands for the names of all templates. Run it where the assets are.
#include <sys/wait.h>
#include <unistd.h>

#include "engine/camera/Camera.h"
#include "engine/draw/Display.h"
#include "engine/object/TemplateFile.h"
#include "engine/store/AssetStore.h"
#include "engine/store/Resources.h"
#include "engine/time/FrameLoop.h"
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

bool draw(const std::string& name, const std::string& folder, Node& root) {
  const Node* original = Resources::load<Node>(name);
  if (!original) return false;
  const Ref<Node> shown = Node::instantiate(original, &root);
  FrameLoop::run(0.2);
  Display::savePicture(folder + "/" + text::replace(name, "/", "_") + ".png");
  return true;
}

// In a process of its own: some screens cannot live without a game, and the others are to be drawn.
bool drawApart(const std::string& name, const std::string& folder, Node& root) {
  const pid_t process = fork();
  if (process == 0) _exit(draw(name, folder, root) ? 0 : 1);
  int status = 0;
  waitpid(process, &status, 0);
  if (WIFSIGNALED(status)) std::fprintf(stderr, "%s needs a game around it\n", name.c_str());
  if (WIFEXITED(status) && status != 0)
    std::fprintf(stderr, "there is no template %s\n", name.c_str());
  return status == 0;
}

}  // namespace

int main(int argc, char** argv) {
  std::vector<std::string> names(argv + std::min(argc, 2), argv + argc);
  if (names.empty()) return std::fprintf(stderr, "screens FOLDER NAME...\n"), 2;
  if (names[0] == "all") names = TemplateFile::names(Resources::store().files());
  Display::open(1280, 720, false);
  Node* const root = makeRoot();
  int missing = 0;
  for (const std::string& name : names) missing += !drawApart(name, argv[1], *root);
  return missing > 0;
}
