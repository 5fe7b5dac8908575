/*
 * Puts a flag ahead of the text, so that null and empty text stay distinct when read; a copy
 * shares the string, which is immutable.
 */
namespace Engine;

sealed class TextKind : ValueKind<string?>
{
    public override string Shape => "text";

    public override string? Copy(string? value, CopyMap map) => value;

    public override void Write(string? value, StoreWriter to)
    {
        to.Write(value is not null);
        if (value is not null)
            to.WriteText(value);
    }

    public override string? Read(StoreReader from) => from.Read<bool>() ? from.ReadText() : null;
}
