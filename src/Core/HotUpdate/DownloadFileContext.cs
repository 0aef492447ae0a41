namespace Drossmere.Core.HotUpdate;

/// <summary>What a download needs to know, and how it went. It is used again for the next file.</summary>
public sealed class DownloadFileContext
{
    public DownloadFileInfo fileInfo { get; set; } = new();

    public CDNInfo? cdn { get; set; }

    /// <summary>The version whose files are fetched, and whether they come in archives.</summary>
    public string version { get; set; } = "";

    public bool isZipped { get; set; }

    /// <summary>Where the download goes.</summary>
    public string localFile { get; set; } = "";

    public string descPath { get; set; } = "";

    public DownloadFileErrorCode errorCode { get; set; }

    public string errorMessage { get; set; } = "";

    public XUNDWebRequestData? request { get; set; }

    /// <summary>Fetches the file, checks and unpacks it and puts it in its place; for a thread of its own.</summary>
    public void Run(XUNDWebReqeust client, CancellationToken cancellation)
    {
        try
        {
            if (!Download(client, cancellation) || fileInfo.bPreDownload)
            {
                return;
            }

            var installed = localFile;
            if (isZipped)
            {
                if (!Check())
                {
                    return;
                }

                var folder = localFile + ".unpacked";
                installed = UnZipHelper.UnZipFile(localFile, folder, SafeNames.IsPath).FirstOrDefault() ?? throw new InvalidDataException("The archive is empty");
            }

            if (DownloadResourceFinalStep.Deal(installed, descPath) is { Length: > 0 } problem)
            {
                Fail(DownloadFileErrorCode.FinalStepError, problem);
            }
        }
        catch (InvalidDataException problem)
        {
            Fail(DownloadFileErrorCode.UnzipError, problem.Message);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Fail(DownloadFileErrorCode.SpaceNotEnoughError, problem.Message);
        }
        finally
        {
            if (isZipped && !fileInfo.bPreDownload && request?.Status == XUNDWebRequestStatus.Success)
            {
                Guard.Run(localFile, Tidy);
            }
        }
    }

    /// <summary>Ready for another file.</summary>
    public void Destroy() => (fileInfo, cdn, errorCode, errorMessage, request) = (new(), null, DownloadFileErrorCode.None, "", null);

    private bool Download(XUNDWebReqeust client, CancellationToken cancellation)
    {
        if (cdn == null)
        {
            Fail(DownloadFileErrorCode.WebRequestError, "there is no server");
            return false;
        }

        var (path, md5) = isZipped ? (fileInfo.zipPath, fileInfo.zipMD5) : (fileInfo.resPath, fileInfo.resMD5);
        request = client.Request(new Uri($"{cdn.CdnPath}{version}/{path}?md5={md5}"), localFile, fileInfo.fileSize, static _ => { }, cancellation);
        if (request.Status == XUNDWebRequestStatus.Failed)
        {
            Fail(request.IsDiskAtFault ? DownloadFileErrorCode.SpaceNotEnoughError : DownloadFileErrorCode.WebRequestError, request.ErrorMsg);
        }

        return request.Status == XUNDWebRequestStatus.Success;
    }

    private bool Check()
    {
        var (result, problem) = DownloadResourceMD5Checker.CheckFileMD5(localFile, fileInfo.zipMD5, checksBackend: true, isQuick: true);
        if (result != MD5CheckResult.Same)
        {
            Fail(DownloadFileErrorCode.CheckMD5Error, problem);
        }

        return result == MD5CheckResult.Same;
    }

    private void Fail(DownloadFileErrorCode code, string problem) => (errorCode, errorMessage) = (code, problem);

    private void Tidy()
    {
        File.Delete(localFile);
        if (Directory.Exists(localFile + ".unpacked"))
        {
            Directory.Delete(localFile + ".unpacked", recursive: true);
        }
    }
}
