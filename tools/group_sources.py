#!/usr/bin/env python3
"""Decides which sources are compiled together: tools/group_sources.py FOLDER... (build/together/*)
reads sources.txt there and writes groups.txt, a group in each line.

A group is one text for the compiler, so its files must not disturb each other. No two of them declare
the same name for themselves alone: a helper, type or constant in an unnamed namespace, a static
function, a macro, a `using`. None mentions a name that could then mean two things, since headers have it
too. And a file that takes over a whole namespace by `using` stands alone.
"""
import collections
import pathlib
import re
import sys

LARGEST = 8
NOT_CODE = re.compile(r'//(?! namespace).*|"(?:\\.|[^"\\\n])*"|#include.*')
# Behind a dot, an arrow or two colons stands a member's name.
MENTIONED = re.compile(r'(?<![\w.])(?<!->)(?<!::)[A-Za-z_]\w*')
UNNAMED = re.compile(r'^namespace \{\n(.*?)^\}  // namespace$', re.M | re.S)
# The code is formatted, so whatever is declared for a whole file begins at the start of a line.
DECLARATION = re.compile(r'^[A-Za-z].*', re.M)
FOR_ITSELF = re.compile(r'^(?:static|constexpr|const|struct|class|enum|union) .*', re.M)
TEMPLATE = re.compile(r'^template ?<.*?>(?: |$)|<[^<>]*>')
TYPE = re.compile(r'(?:struct|class|union|enum(?: class)?) (\w+)\b(?!::)')
FUNCTION = re.compile(r'(?<!\w)(\w+)\(')
VARIABLE = re.compile(r'(?<![.\w])(?<!= )(?!enum\b)([A-Za-z_]\w*)(?:\[.*?\])* ?(?:[={;,]|$)')
VALUES = re.compile(r'^enum (?!class).*?\{(.*?)\}', re.M | re.S)
MACRO = re.compile(r'^#define (\w+)', re.M)
USING = re.compile(r'^using (?!namespace|enum)(?:(\w+) =|.*?(\w+);).*', re.M)
WHOLE_NAMESPACE = re.compile(r'^using (?:namespace|enum) ', re.M)


def declared(line):
    """The names that a line declares."""
    while (shorter := TEMPLATE.sub('', line)) != line:
        line = shorter
    if found := TYPE.match(line):
        return found.groups()
    if (found := FUNCTION.search(line)) and '=' not in line[:found.start()]:
        return found.groups() if line[found.start() - 1] != ':' and not found[1].isupper() else ()
    return VARIABLE.findall(line)


class Source:
    def __init__(self, path, in_headers):
        self.path = path
        text = NOT_CODE.sub('', pathlib.Path(path).read_text())
        self.mentioned = set(MENTIONED.findall(text))
        self.usings = {found[1] or found[2]: found[0] for found in USING.finditer(text)}
        self.own = set(MACRO.findall(text))
        hidden = '\n'.join(UNNAMED.findall(text))
        for line in DECLARATION.findall(hidden) + FOR_ITSELF.findall(UNNAMED.sub('', text)):
            if not line.startswith('using '):
                self.own.update(declared(line))
        for values in VALUES.findall(text):
            self.own.update(re.findall(r'(\w+)\s*(?:=[^,]*)?(?:,|$)', values))
        self.alone = bool(WHOLE_NAMESPACE.search(text))
        self.doubtful = {name for name in self.own if in_headers[name] > 0}
        self.doubtful.update(name for name in self.usings if in_headers[name] > 1)

    def disturbs(self, other):
        return (self.alone or not self.own.isdisjoint(other.own)
                or not self.doubtful.isdisjoint(other.mentioned - other.usings.keys())
                or any(name in other.own or other.usings.get(name, line) != line
                       for name, line in self.usings.items()))

    def fits(self, group):
        return len(group) < LARGEST and not any(
            one.disturbs(self) or self.disturbs(one) for one in group)


def part(path):
    """Which part of the project a source belongs to: src/base, src/engine, backend/operations."""
    return pathlib.Path(path).parts[:2]


def names_of_headers():
    for path in pathlib.Path('src').rglob('*.h'):
        for line in DECLARATION.findall(NOT_CODE.sub('', path.read_text())):
            if not re.match(r'namespace|using namespace|(?:struct|class) \w+;', line):
                yield from declared(line)


def cut(sources, former):
    """The groups of one part. Files stay where they were, so a new one changes no large group."""
    if not former:
        count = -(-len(sources) // LARGEST)
        paths = list(sources)
        former = [paths[len(paths) * i // count:len(paths) * (i + 1) // count] for i in range(count)]
    groups = []
    left = dict(sources)
    for paths in former:
        group = []
        for path in paths:
            if path in left and left[path].fits(group):
                group.append(left.pop(path))
        groups.append(group)
    for source in left.values():
        for group in groups:
            if len(group) < LARGEST / 2 and source.fits(group):
                group.append(source)
                break
        else:
            groups.append([source])
    return [[source.path for source in group] for group in groups if group]


def main():
    in_headers = collections.Counter(names_of_headers())
    for folder in map(pathlib.Path, sys.argv[1:]):
        if not (folder / 'sources.txt').exists():
            continue  # set up by an older version
        output = folder / 'groups.txt'
        before = output.read_text() if output.exists() else ''
        former = {}
        for line in before.splitlines():
            former.setdefault(part(line.split()[0]), []).append(line.split())
        parts = {}
        for path in (folder / 'sources.txt').read_text().split():
            if pathlib.Path(path).exists():
                parts.setdefault(part(path), {})[path] = Source(path, in_headers)
        text = ''.join(' '.join(group) + '\n' for name, sources in parts.items()
                       for group in cut(sources, former.get(name)))
        if text != before:
            output.write_text(text)


main()
