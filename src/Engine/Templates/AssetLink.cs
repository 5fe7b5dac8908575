using System;

namespace Engine;

/// <summary>Names an asset from outside its bundle. The type may be a component of a template; it is null when unknown.</summary>
readonly record struct AssetLink(string Path, Type? Type);
