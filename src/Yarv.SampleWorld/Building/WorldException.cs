using System;
using System.Collections.Generic;

namespace Yarv.SampleWorld;

/// <summary>The content has gaps or faults. Each line names one.</summary>
public sealed class WorldException(params IEnumerable<string> problems) : Exception(string.Join(Environment.NewLine, problems));
