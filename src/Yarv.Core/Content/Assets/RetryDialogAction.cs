using System;

namespace Dravik;

/// <summary>Asks the player whether to try something again.</summary>
public delegate void RetryDialogAction(string message, Action onRetry, Action onCancel);
