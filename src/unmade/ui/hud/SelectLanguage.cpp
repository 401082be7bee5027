/*
 * Describes a component that holds a language code and has no behaviour of its own.
 */
#include "unmade/ui/hud/SelectLanguage.h"

DESCRIBE(SelectLanguage, Component) { PARTS(m_Language); }
