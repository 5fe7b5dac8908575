namespace Yarv.WebAPI.Model;

[Model]
public partial class OpinionsSendApiResponse;
