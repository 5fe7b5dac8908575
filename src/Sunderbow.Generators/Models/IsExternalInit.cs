namespace System.Runtime.CompilerServices;

/// <summary>Records need it, and this target framework hasn't got it.</summary>
static class IsExternalInit;
