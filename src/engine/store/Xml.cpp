/*
 * Turns XML text into a tree of plain XmlElement values that own their strings and need no parser
 * afterwards. parse() lets pugixml read the text, refuses a broken one or one with several roots,
 * and elementOf() then copies the nodes recursively.
 */
#include "engine/store/Xml.h"

#include <pugixml.hpp>

#include "engine/store/Codecs.h"

namespace {

// Bounds the recursion of elementOf(), and so its use of the stack. The root has depth 0, so 101
// levels pass.
constexpr int maxXmlDepth = 100;

XmlElement elementOf(const pugi::xml_node& node, int depth) {
  if (depth > maxXmlDepth) throw CodecError("the XML text is nested too deeply");
  XmlElement element{node.name(), {}, {}};
  for (const pugi::xml_node& inner : node) {
    if (inner.type() == pugi::node_element) {
      element.children.push_back(elementOf(inner, depth + 1));
    } else if (inner.type() == pugi::node_pcdata || inner.type() == pugi::node_cdata) {
      // Pieces around a child are joined: <a>x<b/>y</a> gives "xy".
      element.text += inner.value();
    }
  }
  return element;
}

}  // namespace

// The pointer leads into children, so it ends with this element or a change of that vector.
const XmlElement* XmlElement::child(std::string_view tag) const {
  const auto found = std::ranges::find(children, tag, &XmlElement::tag);
  return found == children.end() ? nullptr : &*found;
}

XmlElement XmlElement::parse(std::string_view text) {
  pugi::xml_document document;
  const pugi::xml_parse_result result = document.load_buffer(text.data(), text.size());
  if (!result) {
    // The place is one in UTF-8, which can be longer than the text.
    const std::string_view read = text.substr(0, static_cast<std::size_t>(result.offset));
    const auto line = 1 + std::count(read.begin(), read.end(), '\n');
    throw CodecError(
        fmt::format("the XML text is broken in line {}: {}", line, result.description()));
  }
  const auto elements = document.children();
  if (std::distance(elements.begin(), elements.end()) != 1) {
    throw CodecError("the XML text has more than one root element");
  }
  return elementOf(document.document_element(), 0);
}
