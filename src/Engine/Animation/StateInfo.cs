namespace Engine;

/// <summary>A state that an animator is in.</summary>
/// <param name="Id">CRC-32 of its name; 0 for none.</param>
/// <param name="Time">In lengths of the state, past 1 once it has ended or begun anew.</param>
/// <param name="Length">In seconds.</param>
public readonly record struct StateInfo(int Id, float Time, float Length, bool Loops);
