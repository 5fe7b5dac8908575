namespace Yarv.SampleWorld;

/// <summary>Where content lies. Each home may refer to itself and to those before it, since these are there earlier.</summary>
enum Home
{
    /// <summary>Built into the program and always open.</summary>
    Program,

    /// <summary>A bundle beside the program, for what shows before the first download.</summary>
    Shipped,

    /// <summary>A bundle on the content server.</summary>
    Server,
}
