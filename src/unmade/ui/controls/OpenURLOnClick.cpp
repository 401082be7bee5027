/*
 * Collects a link from each child that has a label, skipping those without one, and opens the
 * first in the browser on a click. If no link is found, the click does nothing.
 */
#include "unmade/ui/controls/OpenURLOnClick.h"

#include "engine/object/Node.h"
#include "engine/web/Browser.h"
#include "engine/widgets/Label.h"

DESCRIBE(OpenURLOnClick, Component) { HANDLERS(OnClick); }

std::vector<std::string> OpenURLOnClick::ReadUrls() const {
  std::vector<std::string> urls;
  for (const Node* child : node().children()) {
    const Label* const label = child->get<Label>();
    const std::string url = label ? label->linkAt(0) : "";
    if (!url.empty()) urls.push_back(url);
  }
  return urls;
}

void OpenURLOnClick::OnClick() {
  const std::vector<std::string> urls = ReadUrls();
  if (!urls.empty()) Browser::open(urls.front());
}
