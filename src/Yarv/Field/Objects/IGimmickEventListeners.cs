using System.Collections.Generic;

namespace Yarv;

/// <summary>Waits for placed objects, which it knows by their event ids.</summary>
public interface IGimmickEventListeners
{
    List<int> TargetEventIds { get; }
}
