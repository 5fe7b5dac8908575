using System.Numerics;

namespace Engine;

/// <summary>
/// An object's place in the plane: its origin and its two scaled axes, always at a right angle.
/// A bone that is turned in space counts with its x axis projected on the plane.
/// </summary>
readonly record struct Placement2D(Vector2 Origin, Vector2 Right, Vector2 Up)
{
    public static Placement2D Of(in Matrix4x4 matrix)
    {
        var width = matrix.X.AsVector3().Length();
        var height = matrix.Y.AsVector3().Length();
        var right = new Vector2(matrix.M11, matrix.M12);
        var length = right.Length();
        right = length > 1e-6f * width ? right / length : Vector2.UnitX;
        var up = new Vector2(-right.Y, right.X);
        if (Vector2.Dot(up, new Vector2(matrix.M21, matrix.M22)) < 0)
            up = -up;
        return new Placement2D(new Vector2(matrix.M41, matrix.M42), right * width, up * height);
    }

    public Vector2 Point(Vector2 local) => Origin + Right * local.X + Up * local.Y;
}
