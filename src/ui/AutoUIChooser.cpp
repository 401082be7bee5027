#include "ui/AutoUIChooser.h"

DESCRIBE(AutoUIChooser, Component) {}
