// An XML document as far as the program reads any: elements by tag, in document order, with their
// text.
#pragma once

struct XmlElement {
  std::string tag;
  std::string text;  // its own, without that of its children
  std::vector<XmlElement> children;

  const XmlElement* child(std::string_view tag) const;  // the first one; none when missing

  // The root element. Malformed text throws CodecError.
  static XmlElement parse(std::string_view text);
};
