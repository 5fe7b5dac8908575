using Yarv;

namespace Viewer;

/// <summary>The lessons of a day.</summary>
sealed class SubjectList : UIList<string>;
