#include "ui/QuvUIUtility.h"

DESCRIBE(QuvUIUtility) {}

DESCRIBE(QuvUIUtility::ItemPrefabDlg) {}

DESCRIBE(QuvUIUtility_CompValRef) {}
