#!/usr/bin/env python3
"""Keeps headers and their .cpp files in step.

  tools/declare.py write HEADER...   adds what the .cpp lacks: the description of each class and
                                     enumeration, and a NOT_BUILT body for each declared function
  tools/declare.py fresh HEADER...   the same, but writes the .cpp anew where nobody has built
                                     anything in it yet
  tools/declare.py check             compares every description with its header: no public field may
                                     be missing or out of order
  tools/declare.py count             counts the functions that are not built yet, by folder

It reads the plain subset of C++ that this project's headers use, formatted by clang-format.
"""
import collections
import functools
import pathlib
import re
import sys

ROOT = pathlib.Path(__file__).resolve().parent.parent
SOURCES = ROOT / "src"
OPEN, CLOSE = "({[", ")}]"


class Scope:
    """A class, struct, enumeration or namespace, with what its body declares."""

    def __init__(self, kind, name, outer, bases=()):
        self.kind, self.name, self.outer, self.bases = kind, name, outer, list(bases)
        self.fields, self.statics, self.constants, self.enumerators = [], [], [], []  # names, in order
        self.functions, self.types = [], set()
        self.callbacks = set()  # names given to callback types
        self.beside = {}  # Outer_Inner -> Outer::Inner, of nested classes that stand beside this one
        self.nested = ""  # Outer::Inner, when this is such a class
        self.described = False
        self.public = True

    def path(self):
        """From its namespace on: Outer::Inner."""
        inside = self.outer.path() + "::" if self.outer.kind != "namespace" else ""
        return inside + self.name

    def namespace(self):
        scope = self
        while scope.kind != "namespace":
            scope = scope.outer
        return scope.name


Function = collections.namedtuple("Function", "owner result name parameters suffix public abstract overrides")


def without_comments(text):
    text = re.sub(r'//[^\n]*|/\*.*?\*/|("(?:\\.|[^"\\])*")', lambda m: m.group(1) or " ", text, flags=re.S)
    return re.sub(r"^\s*#(.*\\\n)*.*$", "", text, flags=re.M)


def without_angles(text):
    """Blanks template arguments, so that their commas and parentheses do not count."""
    text = re.sub(r"operator(<=>|<<|<=|<|->|>>|>=|>)", lambda m: "operator" + "_" * len(m[1]), text)
    text = text.replace("->", "  ")
    out, depth = [], 0
    for char in text:
        depth += char == "<"
        out.append(" " if depth else char)
        depth = max(0, depth - (char == ">"))
    return "".join(out)


def split_commas(text):
    parts, depth, start = [], 0, 0
    for at, char in enumerate(without_angles(text)):
        depth += (char in OPEN) - (char in CLOSE)
        if char == "," and depth == 0:
            parts.append(text[start:at].strip())
            start = at + 1
    return [part for part in [*parts, text[start:].strip()] if part]


def declarations(body):
    """Splits a scope into its declarations; a block stays with the text before it."""
    at, start, depth = 0, 0, 0
    while at < len(body):
        char = body[at]
        if char == '"':
            at = re.compile(r'"(?:\\.|[^"\\])*"').match(body, at).end()
            continue
        depth += (char in OPEN) - (char in CLOSE)
        text = body[start:at + 1].strip()
        ends = depth == 0 and (
            char == ";"
            or char == ":" and text in ("public:", "protected:", "private:")
            or char == ")" and re.fullmatch(r"DESCRIBED\(\w+\)", text)
            or char == "}" and ends_without_semicolon(text))
        if ends:
            if text.strip(";"):
                yield text.rstrip(";").strip()
            start = at + 1
        at += 1


def ends_without_semicolon(text):
    """Namespaces and function bodies do; classes and initialised fields go on to their semicolon."""
    if re.match(r"(inline )?namespace\b|template\b[^;{]*\)[^;{]*\{", text):
        return True
    head = without_angles(text[:text.index("{")])
    return "(" in head.split("=")[0] and not re.match(r"(class|struct|enum|template)\b", text)


def parse(body, scope, found):
    public = scope.kind != "class"
    for text in declarations(body):
        if text in ("public:", "protected:", "private:"):
            public = text == "public:"
        elif text.startswith("DESCRIBED("):
            scope.described = True
        elif namespace := re.match(r"(?:inline )?namespace ([\w:]*)\s*\{(.*)\}$", text, re.S):
            outer = scope.name + "::" if scope.name else ""
            inner = Scope("namespace", outer + namespace[1], None)
            found.append(inner)
            parse(namespace[2], inner, found)
        elif alias := re.fullmatch(rf"using (\w+) = ({scope.name}_\1)", text):
            scope.beside[alias[2]] = scope.path() + "::" + alias[1]
            scope.types.add(alias[1])
        elif callback := re.match(r"using (\w+) = (Delegate|Event|Action)\b", text):
            scope.callbacks.add(callback[1])
            scope.types.add(callback[1])
        elif re.match(r"(template|using|typedef|friend|static_assert|extern)\b", text):
            scope.types.update(re.findall(r"^using (\w+) =", text))
        elif enumeration := re.match(r"enum (?:class )?(\w+)[^{]*\{(.*)\}$", text, re.S):
            one = Scope("enum", enumeration[1], scope)
            one.public = public
            one.enumerators = [re.match(r"\w+", member)[0] for member in split_commas(enumeration[2])]
            found.append(one)
            scope.types.add(one.name)
        elif kind := re.match(r"(class|struct) (\w+)\s*(?:final\s*)?(?::([^{]*))?\{(.*)\}", text, re.S):
            bases = [re.sub(r"\b(public|protected|private|virtual)\b\s*", "", b) for b in split_commas(kind[3] or "")]
            one = Scope(kind[1], kind[2], scope, bases)
            one.public = public
            one.callbacks.update(*(base.callbacks for base in found if base.name in bases))
            found.append(one)
            scope.types.add(one.name)
            parse(kind[4], one, found)
        elif not re.match(r"(class|struct|enum)\b[^({=]*$", text):  # not merely declared ahead
            member(text, scope, public)


def member(text, scope, public):
    flat = without_angles(text)
    paren = flat.find("(")
    first = min([at for at in (flat.find("="), flat.find("{")) if at >= 0] or [len(flat)])
    if 0 <= paren < first or re.search(r"\boperator\b", flat):
        if not text.endswith("}") and not re.search(r"=\s*(default|delete)$", flat):
            function_of(text, flat, scope, public)
        return
    if re.match(r"(mutable )?(Delegate<|Event<|Action\b|std::(function|weak_ptr|unique_ptr)<)", text):
        return  # set by code, never by data
    if re.search(r"\w+", text)[0] in scope.callbacks:
        return
    constant = re.match(r"(inline )?static (inline )?(constexpr|const)\b", text)
    static = re.match(r"(inline )?static\b", text)
    for part in split_commas(text):
        name = re.search(r"(\w+)\s*$", re.split("[={]", without_angles(part))[0])  # none for plain C arrays
        if name and constant and not public:
            scope.constants.append(name[1])
        elif name and public and not constant:
            (scope.statics if static else scope.fields).append(name[1])


def function_of(text, flat, owner, public):
    start = flat.find("(", flat.find("operator()") + 10 if "operator()" in flat else 0)
    depth, end = 0, start
    for end in range(start, len(flat)):
        depth += (flat[end] in OPEN) - (flat[end] in CLOSE)
        if depth == 0:
            break
    head = re.sub(r"\b(virtual|static|inline|explicit|constexpr)\b\s*", "", text[:start]).strip()
    name = re.search(r"(operator\s*\S+|~?\w+)$", head)
    if not name:
        return  # a macro, or something that no header of the game has
    suffix = [word for word in re.findall(r"\w+", flat[end + 1:]) if word in ("const", "noexcept")]
    owner.functions.append(Function(owner, head[:name.start()].strip(), name[1], split_commas(text[start + 1:end]),
                                    suffix, public, bool(re.search(r"=\s*0$", flat)), "override" in flat[end:]))


def read(header):
    top = Scope("namespace", "", None)
    found = [top]
    parse(without_comments(header.read_text()), top, found)
    beside = collections.ChainMap(*(one.beside for one in found))
    for one in found:
        outer, _, inner = beside.get(one.name, "").rpartition("::")
        one.nested = f"{beside.get(outer, outer)}::{inner}" if inner else ""
    return found


# Writing


def parameter(text):
    """Without its default value, and with its name in a comment until the body uses it."""
    text = text[:without_angles(text).find("=")].strip() if "=" in without_angles(text) else text
    named = re.fullmatch(r"(.*[\w>&*\]])([\s&*]+)(\w+)", text, re.S)
    if not named or named[1] == "const" or re.fullmatch("int|long|unsigned|float|double|bool|char", named[3]):
        return text
    return f"{named[1]}{named[2].rstrip()} /*{named[3]}*/"


def definition(function):
    """Types that the class itself declares need their full name before the function's."""
    owner, result = function.owner, function.result
    scope = owner
    while scope and scope.kind != "namespace":
        for name in scope.types:
            result = re.sub(rf"(?<![\w:]){name}\b", f"{scope.path()}::{name}", result)
        scope = scope.outer
    inside = owner.path() + "::" if owner.kind != "namespace" else ""
    parameters = ", ".join(map(parameter, function.parameters))
    suffix = "".join(" " + word for word in function.suffix)
    return f"{result} {inside}{function.name}({parameters}){suffix} {{ NOT_BUILT(); }}".strip()


def index():
    """Short class name -> short names of its bases, over all headers."""
    bases = {}
    for header in SOURCES.rglob("*.h"):
        for name, listed in re.findall(r"^\s*(?:class|struct) (\w+)(?: final)?\s*:([^{;]*)\{", header.read_text(), re.M):
            bases.setdefault(name, re.findall(r"(\w+)\s*(?:,|$)", without_angles(listed).strip()))
    return bases


def derives(name, root, bases, seen=()):
    name = name.split("::")[-1]
    return name == root or name not in seen and any(
        derives(base, root, bases, (*seen, name)) for base in bases.get(name, []))


def outside(base, one):
    """The name of a base that stands beside a nested class, as the .cpp needs it."""
    scope = one.outer
    while scope.kind != "namespace" and base not in scope.types:
        scope = scope.outer
    return base if scope.kind == "namespace" else f"{scope.path()}::{base}"


def description(one, bases):
    component = derives(one.name, "Component", bases)
    lines = []
    if one.fields:
        lines.append(f"{'PARTS' if component else 'FIELDS'}({', '.join(one.fields)});")
    if one.statics:
        lines.append(f"STATICS({', '.join(one.statics)});")
    if one.constants and derives(one.name, "ZVSnsEvent", bases):  # requests send them
        lines.append(f"CONSTANTS({', '.join(one.constants)});")
    handlers = [f for f in one.functions if component and f.public and f.result == "void"
                and re.match(r"On[A-Z]", f.name) and len(f.parameters) <= 1 and not f.overrides]
    names = [f.name for f in one.functions]
    if single := [f.name for f in handlers if names.count(f.name) == 1]:
        lines.append(f"HANDLERS({', '.join(single)});")
    for f in handlers:
        if names.count(f.name) > 1:
            types = ", ".join(re.sub(r"\s*/\*.*?\*/", "", parameter(p)) for p in f.parameters)
            lines.append(f"HANDLER({f.name}, void({types}){' const' if 'const' in f.suffix else ''});")
    table = ["Conf::AConf"] if any("BaseConf<" in base for base in one.bases) else []
    listed = [one.nested or one.path()] + table + [outside(base, one) for base in one.bases if "<" not in base]
    return f"DESCRIBE({', '.join(listed)}) {{ {' '.join(lines)} }}"


def sources_of(header):
    """Foo.cpp, and Foo_Upgrade.cpp where a class has several."""
    return [path for path in [header.with_suffix(".cpp"), *sorted(header.parent.glob(header.stem + "_*.cpp"))]
            if path.exists()]


def missing(one, written, bases):
    """What the .cpp files lack of one class, enumeration or namespace."""
    name = re.escape(one.path()) if one.outer else ""
    if one.kind == "enum":
        if one.public and not re.search(rf"DESCRIBE_ENUM\((\w+::)*{name}\)", written):
            yield f"DESCRIBE_ENUM({one.path()}) {{ MEMBERS({', '.join(one.enumerators)}); }}"
        return
    described = f"{name}|{one.nested}" if one.nested else name
    if one.described and not re.search(rf"DESCRIBE\((\w+::)*({described})\b(?!:)", written):
        yield description(one, bases)
    for function in one.functions:
        called = (name + "::" if name else "") + re.escape(function.name)
        bodies = len(re.findall(rf"(?<![\w~]){called}\s*\([^;{{}}]*\)[^;{{}}()]*(:[^;]*)?\{{", written))
        if not function.abstract and bodies < sum(f.name == function.name for f in one.functions if not f.abstract):
            yield definition(function)


def write(header, bases):
    written = without_comments("\n".join(path.read_text() for path in sources_of(header)))
    added = collections.OrderedDict()
    for one in read(header):
        for text in missing(one, written, bases):
            added.setdefault(one.namespace(), []).append(text)
    if not added:
        return
    target = header.with_suffix(".cpp")
    text = target.read_text() if target.exists() else f'#include "{header.relative_to(SOURCES)}"\n'
    for namespace, parts in added.items():
        block = "\n\n".join(parts)
        text += f"\nnamespace {namespace} {{\n\n{block}\n\n}}  // namespace {namespace}\n" if namespace else f"\n{block}\n"
    target.write_text(text)
    print(target.relative_to(ROOT))


# Checking


def described_fields(sources):
    """Class name -> the fields that its description lists, in order."""
    found = {}
    for match in re.finditer(r"\bDESCRIBE\(([\w:]+)[^)]*\)\s*\{", sources):
        depth, end = 1, match.end()
        while depth and end < len(sources):
            depth += (sources[end] == "{") - (sources[end] == "}")
            end += 1
        listed = []
        for kind, names in re.findall(r"\b(FIELDS|PARTS|STATICS|PART)\(([^;]*?)\);", sources[match.end():end], re.S):
            names = [name.strip() for name in names.split(",")]
            listed += names[:1] if kind == "PART" else names
        found[match[1].split("::")[-1]] = found[match[1].replace("::", "_")] = listed
    return found


@functools.cache
def folder_descriptions(folder):
    """Small types may be described together in one file of their folder."""
    return described_fields(without_comments("\n".join(path.read_text() for path in folder.glob("*.cpp"))))


def check():
    faults = 0
    for header in sorted(SOURCES.rglob("*.h")):
        if header.is_relative_to(SOURCES / "engine"):
            continue  # its authors choose what data may reach
        classes = [one for one in read(header) if one.described]
        if not classes:
            continue
        own = described_fields(without_comments("\n".join(path.read_text() for path in sources_of(header))))
        listed = folder_descriptions(header.parent) | own
        for one in classes:
            have = listed.get(one.path().replace("::", "_"), listed.get(one.name))
            if have is None:
                problem = "has no DESCRIBE in its .cpp"
            elif lost := [name for name in one.fields + one.statics if name not in have]:
                problem = "does not describe " + ", ".join(lost)
            elif [name for name in have if name in one.fields] != one.fields:
                problem = "describes its fields in another order than it declares them"
            else:
                continue
            faults += 1
            print(f"{header.relative_to(ROOT)}: {one.path()} {problem}")
    return faults


def count():
    folders = collections.Counter()
    for source in SOURCES.rglob("*.cpp"):
        folders[source.relative_to(SOURCES).parts[0]] += source.read_text().count("NOT_BUILT();")
    for folder, functions in sorted(folders.items()):
        if functions:
            print(f"{functions:6} {folder}")
    print(f"{sum(folders.values()):6} functions are not built yet")


def untouched(source):
    """Only descriptions and NOT_BUILT bodies: the tool can write them again."""
    text = without_comments(source.read_text())
    text = re.sub(r"DESCRIBE(_ENUM)?\([^)]*\)\s*\{[^{}]*\}|\{\s*NOT_BUILT\(\);\s*\}", "", text)
    text = re.sub(r"namespace [\w:]*\s*\{", "", text)
    return "{" not in text and "MARK" not in source.read_text()


def main():
    if len(sys.argv) > 2 and sys.argv[1] in ("write", "fresh"):
        bases = index()
        for header in (pathlib.Path(name).resolve() for name in sys.argv[2:]):
            source = header.with_suffix(".cpp")
            if sys.argv[1] == "fresh" and source.exists() and untouched(source):
                source.unlink()
            write(header, bases)
    elif sys.argv[1:] == ["check"]:
        sys.exit(1 if check() else 0)
    elif sys.argv[1:] == ["count"]:
        count()
    else:
        sys.exit(__doc__)


if __name__ == "__main__":
    main()
