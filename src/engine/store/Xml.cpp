#include "engine/store/Xml.h"

const XmlElement* XmlElement::child(std::string_view /*tag*/) const { NOT_BUILT(); }

XmlElement XmlElement::parse(std::string_view /*text*/) { NOT_BUILT(); }
