using System.Numerics;

namespace Engine;

/// <summary>What a ray or a moved box meets.</summary>
/// <param name="Normal">Points out of the surface, against the ray.</param>
/// <param name="Fraction">Share of the whole distance; 0 for an endless ray.</param>
/// <param name="Centroid">Centre of the box when it touches; for a ray the same as the point.</param>
/// <param name="Collider">None in the default hit.</param>
public readonly record struct Hit2D(Vector2 Point, Vector2 Normal, float Distance, float Fraction, Vector2 Centroid, Collider2D? Collider);
