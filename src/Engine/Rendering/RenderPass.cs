using System.Numerics;

namespace Engine;

/// <summary>Where a camera's picture goes and how space becomes picture; depths run from 0 to 1.</summary>
readonly record struct RenderPass(RenderTexture Target, Matrix4x4 ViewProjection, ClearMode Clear, Color Background);
