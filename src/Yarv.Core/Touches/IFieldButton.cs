namespace Yarv;

/// <summary>Lies on the interface over the field. It gets the taps; a finger that moves plays as if it had gone down beside it.</summary>
public interface IFieldButton
{
}
