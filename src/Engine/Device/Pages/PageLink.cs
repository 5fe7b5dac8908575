namespace Engine;

/// <summary>Part of a text, from one index to before another, that leads somewhere.</summary>
readonly record struct PageLink(int From, int To, string Address);
